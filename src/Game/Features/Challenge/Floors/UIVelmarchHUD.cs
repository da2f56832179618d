using System.Collections;
using OutGame;

namespace Game;

/// <summary>The page over the floors of Velmarch.</summary>
public sealed partial class UIVelmarchHUD : ModeBattlePage
{
    private const float VictorySeconds = 2;

    protected override eHUDName RevivePart => eHUDName.ReviveVelmarch;

    protected override ReadOnlySpan<eHUDName> HiddenParts => [eHUDName.BossHpGauge, eHUDName.ZoneSign, eHUDName.ZoneSignVelmarch, eHUDName.ThumbnailConversationBox];

    /// <summary>No floor is left to be won.</summary>
    private bool _isClimbed;

    public void OnLevelClear(bool isSweep, int clearFloor, List<RewardInfo> rewardList, Action onNextStage)
    {
        _isClimbed = clearFloor >= FloorRules.Last;
        if (_isClimbed) SetActiveReviveWidget(false);
        Global.StartRoutine(ShowRewardCoroutine(isSweep, clearFloor, rewardList, onNextStage));
    }

    /// <summary>Nobody gets up after the last floor: who lies there when its last monster falls reads what it has brought instead.</summary>
    public override void SetActiveReviveWidget(bool bActive)
    {
        if (!bActive || !_isClimbed) base.SetActiveReviveWidget(bActive);
    }

    /// <summary>Without a sign the way goes on at once.</summary>
    public void ShowNextLevelEffect(int nextFloor, bool firstClear, bool isMaterialChanged, Action onFinish)
    {
        // The boss of the last floor is gone.
        ShowLinkHUD(eHUDName.BossHpGauge, false);
        if (GetChildHUD<UIVelmarchZoneSignHUD>(eHUDName.ZoneSignVelmarch) is { } sign) sign.Open(nextFloor, firstClear, isMaterialChanged, onFinish);
        else onFinish();
    }

    private bool IsDown => !_isClimbed && OwnPlayer.Current is { Battle.IsDeathState: true };

    private IEnumerator ShowRewardCoroutine(bool isSweep, int clearFloor, List<RewardInfo> rewardList, Action onNextStage)
    {
        if (!isSweep) yield return Wait.Seconds(VictorySeconds);
        while (Global.UIManager.IsCloseSceneFadeProgress) yield return null;
        UIVelmarchRewardWidget rewards;
        do
        {
            // What the last monster leaves may still burn: who falls gets up first, and the offer to do so closes what is open.
            while (IsDown || BaseGameManager.IsLeaving) yield return null;
            if (!this) yield break;
            GetIngameControlWidget()?.ReleaseAllButtons();
            // One leaves from there, too.
            Global.UIManager.CloseMsgPoppuWhenUIHide();
            if (Global.UIManager.OpenUI<UIVelmarchRewardWidget>(false) is not { } opened) yield break;
            rewards = opened;
            rewards.SetRewardListInGame(isSweep, clearFloor, rewardList, onNextStage);
            while (rewards) yield return null;
        }
        // Nothing else leads on: it comes back for who has fallen, or has opened another screen, while he read it.
        while (!rewards.IsAnswered);
    }
}
