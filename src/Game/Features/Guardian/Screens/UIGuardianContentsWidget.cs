using Engine.UI;

namespace Game;

/// <summary>A tab of the guardians' page.</summary>
public abstract partial class UIGuardianContentsWidget : UIComponent
{
    /// <summary>The page shows this tab; the shared lists and buttons stand as new.</summary>
    public virtual void OnContentsEnable() { }

    public virtual void OnContentsDisable() { }

    /// <summary>False when the way back led out of something within the tab.</summary>
    public virtual bool ProcessBackButton() => true;

    /// <summary>The player's money or bag has changed.</summary>
    public virtual void OnUpdateGoods() { }

    /// <summary>The page, which names itself before it shows the tab.</summary>
    public UIGuardianScene? guardianScene { get; set; }

    protected UIGuardianPreviewScene? previewScene => guardianScene.Live()?.guardianPreviewScene.Live();

    /// <summary>A press on a guardian tells of it, and chooses nothing.</summary>
    protected bool IsGuardianInfoMode => guardianScene.Live()?.toggleGuardianInfoMode.Live()?.IsOn ?? false;

    /// <summary>The page is there and stays.</summary>
    protected bool IsValidGuardianScene =>
        previewScene is not null && guardianScene!.OpenState is not (EUIOpenState.OnClosing or EUIOpenState.Closed);

    protected bool IsReadOnlyMode => guardianScene.Live()?.isReadOnlyMode ?? true;
}
