using System.Numerics;
using Engine.Text;
using Engine.UI;

namespace Game;

/// <summary>Makes a widget that nobody has drawn yet from the names that its class links.</summary>
internal static class PlainWidget
{
    private const string Shared = "UI_New/Blocks/";

    /// <summary>None when there is no widget of this class.</summary>
    public static UIWidget? Make(string className)
    {
        if (Classes.Find(className) is not { IsAbstract: false } type || !type.IsAssignableTo(typeof(UIWidget))) return null;
        var root = new SceneObject(className);
        root.SetActive(false);
        var panel = Copy("Panel", root.AddComponent<Rect>().Stretch());
        panel.SetSize(new Vector2(640, 560));
        var bar = Copy("TitleBar", panel);
        if (bar.GetComponentInChildren<RichText>(includeInactive: true) is { } title) title.Text = className;

        var list = panel.Add<VerticalLayout>("Links");
        list.Rect.Stretch(80);
        list.Spacing = 8;
        foreach (var field in LinkedField.Of(type))
            foreach (var name in field.Link.NameList) AddLinked(list.Rect, name, field.Type);

        root.SetActive(true);
        var widget = (UIWidget)root.AddComponent(type);
        // Nothing is bound to the back key here, so it goes to what lies below.
        widget.IsAllowBackButton = false;
        if (bar.GetComponentInChildren<Button>(includeInactive: true) is { } close) close.OnClick.Add(() => Leave(widget));
        return widget;
    }

    private static void Leave(UIWidget widget)
    {
        if (Global.UIManager.GetCurScene() == widget) Global.UIManager.CloseScene(false, false);
        else widget.OnClose(true);
    }

    private static void AddLinked(Rect list, string name, Type type)
    {
        if (list.FindBelow(name)) return;
        var template = type == typeof(Button) ? "ButtonSecondary" : type == typeof(RichText) ? "Body" : null;
        var child = template is null ? list.Add<LayoutElement>(name).Rect : Copy(template, list);
        child.Owner.Name = name;
        if (child.GetComponentInChildren<RichText>(includeInactive: true) is { } label) label.Text = name;
        if (type.IsSubclassOf(typeof(Component)) && !type.IsAssignableTo(typeof(Transform)) && !type.IsAbstract && child.Owner.GetComponent(type) is null)
            child.Owner.AddComponent(type);
    }

    /// <summary>A shared template, or an empty place when the content lacks it.</summary>
    private static Rect Copy(string template, Rect parent) =>
        Assets.Load<Rect>(Shared + template)?.Copy(parent) ?? parent.Add<LayoutElement>(template).Rect;
}
