/*
 * Presents the finds of a returned guardian and reports when it has been closed. Init fills the
 * window and has to be called after opening; the button and the back key both go through OnClose,
 * and the caller's callback runs from OnCloseComplete.
 */
using DB.game;
using Engine.UI;
using OutGame;
using UIExtension;

namespace Game;

/// <summary>What a guardian has found on its way.</summary>
public sealed partial class UIGuardianExplorationResultWidget : UIWidget
{
    private const int IsBack = 925000637;

    [Authored] private Button _closeBtn = null!;
    [Authored] private TextGraphic _title = null!;
    [Authored] private UIGuardianSlot _guardian = null!;
    [Authored] private RewardSummary _rewards = null!;
    [Authored] private SceneObject _specialRewardObj = null!;
    [Authored] private RewardSummary _specialRewards = null!;

    private Action? _onClose;

    public void Init(t_guardian guardian, RewardInfo rewardInfo, RewardInfo specialRewardInfo, Action closeCallback)
    {
        _onClose = closeCallback;
        _closeBtn.OnClick.Set(() => OnClose(false));
        _title.SetText(IsBack, guardian.GetName());
        _guardian.SetData(guardian);
        _rewards.Show([rewardInfo]);
        // A missing result or four empty lists hide the special part, and its summary is then left
        // unfilled.
        var hasSpecial = specialRewardInfo is { costList.Count: > 0 } or { items.Count: > 0 } or { consumeItems.Count: > 0 } or { costumeItems.Count: > 0 };
        _specialRewardObj.Show(hasSpecial);
        if (hasSpecial) _specialRewards.Show([specialRewardInfo]);
    }

    public void OnEvent_BackButton() => OnClose(false);

    protected override void OnCloseComplete()
    {
        base.OnCloseComplete();
        // UIGuardianExplorationWidget relies on this call to release its back lock.
        _onClose?.Invoke();
    }
}
