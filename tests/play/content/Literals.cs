using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The texts that stand between quotation marks in a program's source.</summary>
static class Literals
{
    public static IEnumerable<string> Of(Assembly assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly.Location));
        var reader = file.GetMetadataReader();
        for (var handle = MetadataTokens.UserStringHandle(1); !handle.IsNil; handle = reader.GetNextHandle(handle)) yield return reader.GetUserString(handle);
    }

    public static IEnumerable<string> Of(MethodBase method)
    {
        // The instruction is followed by four bytes, of which the last names the table of texts.
        const byte LoadText = 0x72, Texts = 0x70;
        byte[] code = method.GetMethodBody()!.GetILAsByteArray()!;
        for (int i = 0; i + sizeof(int) < code.Length; i++)
            if (code[i] == LoadText && code[i + sizeof(int)] == Texts) yield return method.Module.ResolveString(BitConverter.ToInt32(code, i + 1));
    }
}
