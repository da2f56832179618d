namespace Game;

/// <summary>Where the template of a widget's class lies.</summary>
[Authored]
public partial class UIWidgetData
{
    /// <summary>Loads the template with the tables and keeps it.</summary>
    public bool isPreLoadAsset;

    /// <summary>True for what comes in bundles, false for what is built in.</summary>
    public bool isInAssetbundle;

    /// <summary>Empty as long as nobody has drawn the widget.</summary>
    public string widgetPath = "";

    /// <summary>The template, or none. Each call may load it anew.</summary>
    public SceneObject? LoadWidgetAsset(string uiName)
    {
        if (isPreLoadAsset && Global.UIManager.TryGetPreloadWidget(uiName, out var preloaded)) return preloaded;
        return UIManager.LoadAsset<SceneObject>(widgetPath, !isInAssetbundle);
    }

    /// <summary>A new widget, which stands nowhere yet. A class that nobody has drawn yet gets a plain one; a lost template gives none.</summary>
    public UIWidget? GetOrCreateWidget(string uiName) =>
        widgetPath.Length == 0 ? PlainWidget.Make(uiName) : LoadWidgetAsset(uiName).Live()?.Copy().GetComponent<UIWidget>();
}
