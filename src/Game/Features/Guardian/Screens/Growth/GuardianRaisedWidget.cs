/*
 * Base of the result pages for a raised guardian. Init keeps the close callback, updates the
 * previewed guardian if the current scene is a guardian scene, writes the name and leaves the
 * comparison to the derived Show. The confirm button and the back button both close the page, and
 * the callback runs once closing is complete.
 */
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>What a guardian was before others joined it, and what it is now.</summary>
public abstract partial class GuardianRaisedWidget : UIWidget
{
    [Authored] private TextGraphic txtName = null!;
    [Authored] private Button btnConfirm = null!;

    /// <summary>Its first child is copied for each skill.</summary>
    [Authored] protected Transform _learnt = null!;
    private Action? _onClose;

    /// <param name="prev_guardian">A copy from before.</param>
    public void Init(t_guardian? prev_guardian, t_guardian? next_guardian, Action? closeCallback)
    {
        // Kept before the check, so closing still reports back when a guardian is missing and
        // nothing was filled in.
        _onClose = closeCallback;
        if (prev_guardian?.tblGuardian is not { } row || next_guardian is null) return;
        (Global.UIManager.GetCurScene() as UIGuardianScene)?.guardianPreviewScene.Live()?.UpdateMainGuardianInfo(next_guardian.level, next_guardian.passive_level);
        (txtName.Text, txtName.Color) = (TextExtension.GetText(row.Name), row.NameColor);
        Show(prev_guardian, next_guardian);
    }

    public void OnEvent_BackButton()
    {
        // Back does nothing until the confirm button is active.
        if (btnConfirm.Owner.Active) OnClose(false);
    }

    protected abstract void Show(t_guardian before, t_guardian after);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        btnConfirm.OnClick.Set(() => OnClose(false));
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        _onClose?.Invoke();
    }
}
