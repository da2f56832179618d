namespace Game;

public sealed partial class UIManager
{
    /// <summary>The interface's own layer, and one more that its camera draws.</summary>
    private const int CullMask = 1 << 5 | 1 << 16;

    /// <summary>Builds the layers on which widgets stand.</summary>
    public void Init()
    {
        if (!LoadRegistry()) return;
        _uiCamera = MakeCamera();
        var main = new SceneObject("MainWidget");
        main.Transform.SetParent(RootObject!.Transform);
        _mainWidget = main.AddComponent<UIMainWidget>();
        _mainWidget.Init(_uiCamera);
        LoadCameraStick();
        _minimapRotation = Preferences.GetInt(MinimapRotationKey) == 1;
    }

    /// <summary>Loads the templates that are kept, once the tables are there.</summary>
    public bool InitPreloadWidget()
    {
        preLoadWidgetAssets.Clear();
        if (_widgetAssets == null) return false;
        foreach (var (name, data) in _widgetAssets.WidgetDatas)
            if (data.isPreLoadAsset && data.LoadWidgetAsset(name) is { } template) preLoadWidgetAssets.TryAdd(name, template);
        return true;
    }

    /// <summary>
    /// Adds what lets <see cref="InitPreloadWidget"/> find those templates, one step for each, and the icons that fill them. They are most of the
    /// work of the login load, so the bar would stand still if they were one step.
    /// </summary>
    public void AddWidgets(ReadTableList list)
    {
        Task? icons = null;
        list.Add("Icons", () => (icons = LoadIconsAhead()) != null);
        foreach (var (name, data) in _widgetAssets.Live()?.WidgetDatas ?? [])
            if (data.isPreLoadAsset) list.Add(new ReadTableInfo(name, () => Rehearse(data.LoadWidgetAsset(name))) { Ahead = Load(name, data) });
        list.Add(new ReadTableInfo(nameof(InitPreloadWidget), InitPreloadWidget) { Ahead = AwaitIcons() });

        static IEnumerable<object?> Load(string name, UIWidgetData data)
        {
            foreach (var _ in TemplateParts.Load(data.widgetPath)) yield return null;
            data.LoadWidgetAsset(name);
            yield return null;
        }

        IEnumerable<object?> AwaitIcons()
        {
            yield return icons;
        }
    }

    /// <summary>
    /// Reads and paints what a player may open at any moment, while the loading screen of the first world hides it, and keeps it: later it would hold
    /// up a picture.
    /// </summary>
    /// <param name="paths">Of templates.</param>
    public void RehearseAhead(params ReadOnlySpan<string> paths)
    {
        foreach (var path in paths)
            if (_rehearsed.GetValueOrDefault(path).Live() is null && LoadAsset<SceneObject>(path, isBuiltIn: false) is { } template && Rehearse(template))
                _rehearsed[path] = template;
    }

    public bool TryGetPreloadWidget(string uiName, out SceneObject? template) =>
        preLoadWidgetAssets.TryGetValue(uiName, out template) && template != null;

    /// <summary>Where the template of a class lies; none when the class is not registered.</summary>
    public UIWidgetData? GetWidgetData(string UIName) => _widgetAssets ? _widgetAssets.WidgetDatas.GetValueOrDefault(UIName) : null;

    /// <summary>Whether somebody has drawn the widget of a class; what nobody has drawn should not be offered.</summary>
    public bool IsDrawn(string UIName) => GetWidgetData(UIName) is { widgetPath.Length: > 0 };

    /// <summary>
    /// Lays out and paints a copy that is gone before anybody sees it. The first opening then finds its pictures and letters on their pages,
    /// and the generic code compiled that cannot be compiled beforehand.
    /// </summary>
    private bool Rehearse(SceneObject? template)
    {
        if (template == null || _mainWidget.Live()?.GetParentLayer(EUILayer.Notices) is not { } panel) return false;
        var copy = template.Copy(panel);
        UIAutoLinkHelper.AutoLink(copy);
        Engine.UI.Canvas.UpdateAll();
        EngineObject.DestroyNow(copy);
        return true;
    }

    private bool LoadRegistry()
    {
        if (_widgetAssets) return true;
        if (Assets.Load<WidgetAssets>("UI/Widgets/WidgetAssets") is not { } registry)
        {
            Log.Error("SpriteResources/WidgetAssets 프리팹을 찾을수 없습니다.");
            return false;
        }
        _widgetAssets = registry.Copy(RootObject!.Transform);
        _widgetAssets.Init();
        return true;
    }

    private Camera MakeCamera()
    {
        var camera = new SceneObject("UICamera", RootObject!.Transform).AddComponent<Camera>();
        camera.Orthographic = true;
        camera.OrthographicSize = 1;
        camera.Depth = 1;
        camera.Clear = ClearKind.Depth;
        camera.Layers = CullMask;
        camera.Near = 0.1f;
        camera.Far = 300;
        return camera;
    }
}
