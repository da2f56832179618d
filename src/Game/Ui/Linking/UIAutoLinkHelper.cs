namespace Game;

/// <summary>Links the fields that are marked with <see cref="UIAutoLinkByName"/>.</summary>
public static class UIAutoLinkHelper
{
    /// <summary>Links every component of the object and of all below it, inactive ones included.</summary>
    public static void AutoLink(SceneObject go)
    {
        if (go.GetComponent<UIWidget>() is { isSkipAutolink: true }) return;
        LinkTree(go);
    }

    public static void AutoLink(Component script)
    {
        foreach (var field in LinkedField.Of(script.GetType())) field.Set(script, Find(script, field));
    }

    /// <summary>What a field of this class holds of a child that was found: the object, its transform, or a component.</summary>
    public static EngineObject? GetAutoLinkObject(Type fieldType, Transform? linkTransform)
    {
        if (linkTransform == null) return null;
        if (fieldType == typeof(SceneObject)) return linkTransform.Owner;
        if (fieldType == typeof(Transform)) return linkTransform;
        return fieldType.IsAssignableTo(typeof(Component)) ? linkTransform.Owner.GetComponent(fieldType) : null;
    }

    private static void LinkTree(SceneObject at)
    {
        foreach (var component in at.Components) AutoLink(component);
        foreach (var child in at.Transform.Children) LinkTree(child.Owner);
    }

    private static object? Find(Component script, LinkedField field)
    {
        if (!field.IsArray) return Find(script, field, field.Link.NameList[0]);
        var found = Array.CreateInstance(field.Type, field.Link.NameList.Length);
        for (var i = 0; i < found.Length; i++) found.SetValue(Find(script, field, field.Link.NameList[i]), i);
        return found;
    }

    private static EngineObject? Find(Component script, LinkedField field, string name)
    {
        var found = GetAutoLinkObject(field.Type, Utility.FindChildByName(script.Transform, name));
        if (found == null && !field.Link.Selectable) Log.Error($"UIAutoLink Error..!! {script.Owner.Name} {field.Name} {name}");
        return found;
    }
}
