namespace Game;

/// <summary>
/// Opens every window by its class name and drives it: the page over the world, the screens with their history, windows, popups
/// and messages.
/// </summary>
public sealed partial class UIManager : GlobalManager<UIManagerSetting>
{
    /// <summary>Open windows and popups in the order in which they were opened.</summary>
    private readonly List<UIWidget> WidgetDatasInScene = [];

    private readonly Dictionary<string, SceneObject> preLoadWidgetAssets = [];

    /// <summary>By their paths.</summary>
    private readonly Dictionary<string, SceneObject> _rehearsed = [];
    private WidgetAssets? _widgetAssets;
    private UIMainWidget? _mainWidget;
    private Camera? _uiCamera;
    private UIBaseBattlePage? _hud;
    private UIWidget? _enforceTutorial;

    public override void OnAppStart(ManagerSetting? managerSetting)
    {
        base.OnAppStart(managerSetting);
        CreateRootObject("UIManager");
    }

    public override void OnAppEnd()
    {
        if (_defaultFont) _defaultFont.Fallbacks.Clear();
        DestroyRootObject();
    }

    /// <summary>Clears everything away before another scene.</summary>
    /// <param name="keepsQuestions">Who only walks on may still answer what somebody has asked him.</param>
    public void Destroy(bool forceEndTutorial_, bool keepsQuestions = false)
    {
        ClearSprites();
        CloseHUD();
        CloseAllUI(true, keepsQuestions);
        Global.TutorialManager.CloseTututorial(forceEndTutorial_);
        CloseMsgPoppuWhenUIHide();
        CloseMsgPopup(MsgPopupWithRewardID, true);
    }

    /// <summary>What comes in bundles is built in too, for the time before they are open.</summary>
    internal static T? LoadAsset<T>(string path, bool isBuiltIn) where T : class =>
        Global.ResourceManager.LoadAsset<T>(path, isBuiltIn || !Global.AssetBundleManager.IsLoadedAssetBundles);
}
