using SDL;
using static SDL.SDL3;

namespace KestroGames.Engine;

/// <summary>A copy of a picture as the window system takes it, for cursors and icons.</summary>
readonly unsafe struct SdlPicture : IDisposable
{
    public SdlPicture(SKImage image)
    {
        Surface = SDL_CreateSurface(image.Width, image.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888);
        if (Surface != null) image.ReadPixels(new(image.Width, image.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul), Surface->pixels, Surface->pitch);
    }

    public SDL_Surface* Surface { get; }

    public void Dispose() => SDL_DestroySurface(Surface);
}
