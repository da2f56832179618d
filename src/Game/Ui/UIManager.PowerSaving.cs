namespace Game;

public sealed partial class UIManager
{
    private UIPowerSaverPage? _powerSavePage;

    private bool IsPowerSaving => _powerSavePage && _powerSavePage.Owner.Active;

    private UIPowerSaverPage? ShownPowerSaver => IsPowerSaving ? _powerSavePage : null;

    /// <summary>Covers the game with a page that costs little to draw.</summary>
    public void TogglePowerSavingMode(bool isActive)
    {
        if (_powerSavePage == null && LoadAsset<SceneObject>(Setting.powerSavingWidgetAssetPath, isBuiltIn: false) is { } template)
        {
            var page = template.Copy(RootObject!.Transform);
            _powerSavePage = page.GetComponent<UIPowerSaverPage>();
            page.SetActive(false);
        }
        _powerSavePage.Show(isActive);
    }

    /// <summary>Lets neither the world nor the interface be drawn, or both again. What has a canvas of its own is seen all the same.</summary>
    internal void ShowNothingElse(bool isAlone)
    {
        ShowWorld(!isAlone);
        if (_uiCamera.Live() is { } camera) camera.Layers = isAlone ? 0 : CullMask;
    }

    public void ClosePowerSaveMode() => ShownPowerSaver.Live()?.Close();

    public void OnChangeItemCount() => ShownPowerSaver.Live()?.OnInvenCountChange();

    public void OnChangePotionCount() => ShownPowerSaver.Live()?.OnChangePotionCount();

    public void OnChangeHP() => ShownPowerSaver.Live()?.OnChangeHP();

    public void OnChangeExp() => ShownPowerSaver.Live()?.OnChangeExp();

    public override void OnLevelStart() => ShownPowerSaver.Live()?.OnLocationCheck();

    /// <summary>The own character died: in battle everything closes, so that the player sees it.</summary>
    public void OnDeath()
    {
        if (FindGame() is { IsInBattle: true })
        {
            MoveTopUI();
            CloseAllMsgPopups(true);
            hud?.RestoreFromForceHidden();
        }
        ShownPowerSaver.Live()?.OnDeath(true);
    }
}
