using System.Collections;

namespace Game;

/// <summary>The page over the challenge tower, up to the scene that ends a climb.</summary>
public sealed partial class UIChallangeTowerHUD : ModeBattlePage
{
    private const float Darkness = 0.2f;

    protected override eHUDName RevivePart => eHUDName.ReviveHuntingField;

    protected override ReadOnlySpan<eHUDName> HiddenParts => [eHUDName.BossHpGauge, eHUDName.ZoneSign, eHUDName.ChallengeTowerBrief, eHUDName.ThumbnailConversationBox];

    /// <summary>Who lies there when the last monster of all falls has climbed the tower, too, and reads that instead.</summary>
    public override void SetActiveReviveWidget(bool bActive)
    {
        if (!bActive || Level.Instance.Live()?.GetGameMgr<ChallengeTowerGameManager>() is not { IsClimbed: true }) base.SetActiveReviveWidget(bActive);
    }

    public override void SetReviveWidgetInfo(Commander Owner, short needCash, int attackerNetworkSceneId) =>
        GetChildHUD<UIHuntingFieldReviveHUD>(RevivePart)?.SetReviveWidgetInfo(Owner, needCash, eCostType.BonusCash);

    public void GameEnd(eGameResult result)
    {
        _battleResultData.GameResult = result;
        QuickBuffPotionManager.ActiveHUDBuffItemWidget(false);
        Global.StartRoutine(ShowEnd(result));
    }

    /// <summary>Behind a curtain everybody else goes, and the character takes its place beside the result.</summary>
    private IEnumerator ShowEnd(eGameResult result)
    {
        if (Level.Instance.Live() is not { } level || OwnPlayer.Current is not { } player) yield break;
        var anchors = level.CutSceneAnchorSetting;
        SetActiveReviveWidget(false);
        FadeInOut.current.FadeOut(anchors.fadeInOutTime);
        yield return Wait.Seconds(anchors.fadeInOutTime + Darkness);
        if (!this || !player)
        {
            FadeInOut.current.FadeIn(anchors.fadeInOutTime);
            yield break;
        }
        if (player.GetTransformState()) player.GuardianEndTransform();
        foreach (var other in level.CommanderMgr.Live()?.GetContainer(EPlayerKind.Enemy) ?? []) other.VisibleSkin(false);
        if (anchors.resultPlayers.FirstOrDefault().Live() is { } place)
        {
            player.SetPositionAndRotation(place.Transform.Position, place.Transform.WorldRotation);
            level.GetGameMgr<BaseGameManager>()?.FollowCamera?.ResetLookAt();
        }
        if (anchors.resultPlayerCamera.Live() is { } view) CutSceneCamera.Make("ResultCamera", view.Transform);
        // Whether to leave the climb is no longer a question.
        Global.UIManager.CloseAllMsgPopups(true);
        Global.UIManager.MoveTopUI();
        Global.UIManager.OpenUIScene<UIChallengeTowerResultScene>()?.SetResultData(result);
        if (result == eGameResult.GameResult_Win)
        {
            player.SetActingTrigger(CharacterAnimatorHash.Victory, false);
        }
        else
        {
            player.Battle.PlayReaction(CharacterAnimatorHash.StunIndex);
            player.SetActingBool(CharacterAnimatorHash.Stun, true, sendToNetworkImmediately: false, isPassAuth: false);
        }
        FadeInOut.current.FadeIn(anchors.fadeInOutTime);
    }
}
