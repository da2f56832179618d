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

    /// <summary>Loads those templates one at a time, so that <see cref="InitPreloadWidget"/> finds them, then the icons that fill them.</summary>
    public IEnumerable<IWaitable?> LoadWidgetsAhead()
    {
        if (_widgetAssets == null) yield break;
        foreach (var (name, data) in _widgetAssets.WidgetDatas)
        {
            if (!data.isPreLoadAsset || data.LoadWidgetAsset(name) is not { } template) continue;
            yield return null;
            Rehearse(template);
            yield return null;
        }
        foreach (var load in LoadIconsAhead()) yield return load;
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
    private void Rehearse(SceneObject template)
    {
        if (_mainWidget.Live()?.GetParentLayer(EUILayer.Notices) is not { } panel) return;
        var copy = template.Copy(panel);
        UIAutoLinkHelper.AutoLink(copy);
        Engine.UI.Canvas.UpdateAll();
        EngineObject.DestroyNow(copy);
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
