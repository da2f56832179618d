using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Makes a widget that nobody has drawn yet from the names that its class links.</summary>
internal static class PlainWidget
{
    private static readonly Vector2 s_size = new(560, 420);

    /// <summary>None when there is no widget of this class.</summary>
    public static UIWidget? Make(string className)
    {
        if (Classes.Find(className) is not { IsAbstract: false } type || !type.IsAssignableTo(typeof(UIWidget))) return null;
        var root = new SceneObject(className);
        root.SetActive(false);
        var rect = root.AddComponent<Rect>().Stretch();
        var panel = Assets.Load<SceneObject>("UI_New/Widgets/Panel").Live()?.Copy(rect).GetComponent<Rect>() ?? rect.Add<Image>("Panel").Rect;
        panel.SetSize(s_size);
        var title = panel.Add<Label>("Title");
        title.Text = className;
        foreach (var field in LinkedField.Of(type))
            foreach (var name in field.Link.NameList) AddLinked(panel, name, field.Type);
        root.SetActive(true);
        return (UIWidget)root.AddComponent(type);
    }

    private static void AddLinked(Rect panel, string name, Type type)
    {
        if (panel.Owner.Name == name || panel.FindBelow(name)) return;
        var child = new SceneObject(name, panel);
        child.AddComponent<Rect>();
        if (type.IsAssignableTo(typeof(Component)) && !type.IsAssignableTo(typeof(Transform)) && !type.IsAbstract) child.AddComponent(type);
    }
}
