/*
 * Presents the outcome of an awakening in two steps. Init finds the new guardian among the
 * player's own and deals it as a single card; each change of that card comes back to
 * OnChangeCardState. Once the card is turned, StepOutOfCard waits, then puts the guardian on the
 * page's preview stage and fills in name and enchantment. The callback given to Init runs when the
 * widget has closed.
 */
using DB;
using DB.game;
using Engine.UI;
using System.Collections;
using UIExtension;

namespace Game;

/// <summary>Shows whom an awakened guardian has become: first on a card, then on the stage of the page below.</summary>
public sealed partial class UIGuardianAwakenResultWidget : UIWidget
{
    private const int Enchants = 700797;
    private const float CardSeconds = 1.2f;

    [Authored] private GuardianCardTable _cards = null!;
    [Authored] private SceneObject _cardStage = null!;
    [Authored] private Button _btnClose = null!;
    [Authored] private TextGraphic _textEnchant = null!;
    [Authored] private TextGraphic _textName = null!;
    [Authored] private SceneObject _finish = null!;

    private Action? _onClose;
    private t_guardian? _guardian;
    private bool _isShown;

    public void Init(GuardianUid guardian_uid, int guardian_random_group_id, Action? close_callback)
    {
        _onClose = close_callback;
        _guardian = RecordHost.Player.guardianList.Find(guardian => guardian.guardian_uid == guardian_uid);
        _btnClose.OnClick.Set(() => OnClose(false));
        _finish.Show(false);
        // Has to be set before Deal, which calls it at its end. If the guardian was not found, no
        // card is dealt, an empty table counts as finished, and that one call shows the close
        // button.
        _cards.onChangeCardStateCallback = OnChangeCardState;
        _cards.Deal(_guardian?.tblGuardian is { } row ? [row] : [],
            _ => (UIGuardianComposeResultWidget.FindStaging(eGuardianDirectionType.GradeUp, guardian_random_group_id), [guardian_random_group_id]));
    }

    public void OnEvent_BackButton()
    {
        // The back button works only while the close button is visible, so it cannot cut the card
        // short.
        if (_btnClose.Owner.Active) OnClose(false);
    }

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        _onClose?.Invoke();
    }

    private void OnChangeCardState()
    {
        // It stands below the guardian's name, which comes after the card.
        _btnClose.Show(_cards.IsFinished && (_isShown || _guardian is null));
        if (!_cards.IsFinished || _isShown || _guardian is null) return;
        _isShown = true;
        StartRoutine(StepOutOfCard(_guardian));
    }

    private IEnumerator StepOutOfCard(t_guardian guardian)
    {
        yield return Wait.RealSeconds(CardSeconds);
        // Comes before the search for the stage, so the player can still leave when there is none
        // and the routine ends there.
        _btnClose.Show(true);
        if ((Global.UIManager.GetCurScene() as UIGuardianScene)?.guardianPreviewScene.Live() is not { } stage) yield break;
        stage.LoadGuardian(guardian, GuardianPreviewState.FocusMainAwaken);
        stage.MainGuardianAction(Guardian.GuardianState.LevelUp);
        stage.SetGuardianObjectFx(guardian.grade);
        _cardStage.Show(false);
        (_textName.Text, _textName.Color) = (guardian.GetName(), guardian.nameColor);
        _textEnchant.Show(guardian.EnchantLevel > 0);
        _textEnchant.SetText(Enchants, guardian.EnchantLevel);
        _finish.Show(true);
    }
}
