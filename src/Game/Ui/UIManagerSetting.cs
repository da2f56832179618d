namespace Game;

/// <summary>The values that <see cref="UIManager"/> is tuned with.</summary>
public sealed partial class UIManagerSetting : ManagerSetting
{
    private static readonly PropertyId s_blur = "_ScreenBlurRatio";

    public string loadingWidgetAssetPath = "UI_New/Widgets/LoadingWidget";
    [Waiting("The loading widget shows it.")]
    public SceneObject? LoadingProgress;
    public string powerSavingWidgetAssetPath = "UI_New/Widgets/UIPowerSaverPage";

    /// <summary>How blurred the picture behind the screens is, 0 to 1.</summary>
    public float ScreenBlurRatio;

    protected override void OnFrame() => ShaderGlobals.Set(s_blur, ScreenBlurRatio);
}
