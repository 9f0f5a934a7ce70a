namespace KestroGames.Engine;

/// <summary>A thing in the tree: a name, an active flag, one rectangle and components.</summary>
public sealed class SceneObject : ILiving
{
    readonly List<Component> components = [];
    bool active = true;

    public SceneObject(string name = "", RectTransform? parent = null)
    {
        Name = name;
        Rect = new RectTransform(this);
        if (parent != null) Rect.SetParent(parent, keepWorldPosition: false);
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";
    public string Layer { get; set; } = "";
    public RectTransform Rect { get; }
    public RectTransform Transform => Rect;
    public IReadOnlyList<Component> Components => components;

    /// <summary>Survives the next <see cref="Scenes.Load(string, Action{float}?, Action?)"/>.</summary>
    public bool KeepAcrossLoads { get; set; }

    /// <summary>True from <see cref="Destroy"/> on. The object still answers until the frame ends.</summary>
    public bool Destroyed { get; private set; }

    public bool ActiveInHierarchy { get; private set; }

    /// <summary>The own flag. Activating wakes, then enables the whole subtree before it returns.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value) return;
            active = value;
            Main.MarkDirty();
            RefreshActivity();
            Rect.Parent?.MarkLayout();
        }
    }

    public T Add<T>() where T : Component, new() => (T)Add(typeof(T));

    public Component Add(Type type)
    {
        var component = (Component)Activator.CreateInstance(type, nonPublic: true)!;
        component.Object = this;
        components.Add(component);
        if (ActiveInHierarchy)
        {
            component.Wake();
            component.RefreshActivity();
        }
        Main.MarkDirty();
        return component;
    }

    /// <summary>The first component of that class or interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    public Component? Get(Type type) => components.Find(type.IsInstanceOfType);

    public IEnumerable<T> GetAll<T>() where T : class => components.OfType<T>();

    /// <summary>The first one here or below, in document order.</summary>
    public T? GetBelow<T>(bool inactiveToo = false) where T : class => GetAllBelow<T>(inactiveToo).FirstOrDefault();

    /// <summary>Everything of that class or interface here and below, in document order.</summary>
    public IEnumerable<T> GetAllBelow<T>(bool inactiveToo = false) where T : class
    {
        if (!inactiveToo && !active) yield break;
        foreach (var component in components.ToArray())
            if (component is T found) yield return found;
        foreach (var child in Rect.Children.ToArray())
            foreach (var found in child.Object.GetAllBelow<T>(inactiveToo))
                yield return found;
    }

    /// <summary>The nearest one here or above.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var rect = Rect; rect != null; rect = rect.Parent)
            if (rect.Object.Get<T>() is { } found) return found;
        return null;
    }

    public bool IsWithin(SceneObject other)
    {
        for (var rect = Rect; rect != null; rect = rect.Parent)
            if (rect.Object == other) return true;
        return false;
    }

    /// <summary>The first object here or below with that name, inactive ones included.</summary>
    public SceneObject? Find(string name)
    {
        if (Name == name) return this;
        foreach (var child in Rect.Children)
            if (child.Object.Find(name) is { } found) return found;
        return null;
    }

    /// <summary>Where the object stands in the tree, for logs.</summary>
    public string Path => Rect.Parent is { } parent && parent.Parent != null ? $"{parent.Object.Path}/{Name}" : Name;

    /// <summary>Disabled and out of the tree at once; its hooks for the end run when the frame ends.</summary>
    public void Destroy()
    {
        if (Destroyed) return;
        MarkDestroyed();
        RefreshActivity();
        Rect.SetParent(null, keepWorldPosition: false);
        Main.Bury(this);
    }

    internal void Remove(Component component) => components.Remove(component);

    internal void RefreshActivity()
    {
        bool now = active && !Destroyed && (Rect.Parent?.Object.ActiveInHierarchy ?? this == Main.Root);
        if (now == ActiveInHierarchy) return;
        var changed = new List<SceneObject>();
        CollectChanges(now, changed);
        if (now)
            foreach (var item in changed)
                foreach (var component in item.components.ToArray())
                    component.Wake();
        foreach (var item in changed)
            foreach (var component in item.components.ToArray())
                component.RefreshActivity();
    }

    void MarkDestroyed()
    {
        Destroyed = true;
        foreach (var child in Rect.Children) child.Object.MarkDestroyed();
    }

    void CollectChanges(bool above, List<SceneObject> changed)
    {
        bool now = above && active;
        if (now == ActiveInHierarchy) return;
        ActiveInHierarchy = now;
        changed.Add(this);
        foreach (var child in Rect.Children) child.Object.CollectChanges(now, changed);
    }
}
