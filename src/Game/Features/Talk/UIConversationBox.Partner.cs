using System.Numerics;

namespace Game;

// Whom the player talks to. The two face each other, and the camera goes aside, so that the player's back hides nobody.
public sealed partial class UIConversationBox
{
    private const float SecondsAside = 0.7f;

    /// <summary>The camera stands this much to the side of the player's view, looks down so much, and keeps so far away.</summary>
    private const float AsideAngle = 62, Pitch = 9, Distance = 4.4f;

    /// <summary>Low, since the box covers the lower part of the picture.</summary>
    private const float LookAtHeight = 0.55f;
    private const int WallMask = 1 << (int)eObjectLayer.Wall | 1 << (int)eObjectLayer.Ground;

    /// <summary>None when nobody stands before the player, who hears a voice or a story then.</summary>
    public Commander? Partner { get; private set; }

    private static QXFollowCamera? Camera => Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.FollowCamera;

    private void FacePartner()
    {
        if ((Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl)?.InteractObject as NonPlayer).Live() is not { } partner
            || OwnPlayer.Current is not { } player) return;
        Partner = partner;
        Global.AutoMoveManager.StopAutoMove();
        player.LookAtTarget(partner);
        partner.LookAtTarget(player);
        var middle = (player.TF.Position + partner.TF.Position) / 2 + Vector3.UnitY * LookAtHeight;
        var heading = (partner.TF.Position - player.TF.Position) with { Y = 0 };
        var aside = IsFree(middle, heading, AsideAngle) || !IsFree(middle, heading, -AsideAngle) ? AsideAngle : -AsideAngle;
        Camera?.StartCutSceneMode(SecondsAside, SecondsAside, middle, middle + heading, Pitch, Pitch, aside, aside, Distance, Distance);
    }

    private void LeavePartner()
    {
        if (Partner) Camera?.StopCutSceneMode();
        Partner = null;
    }

    private static bool IsFree(Vector3 middle, Vector3 heading, float aside)
    {
        var back = -Vector3.Transform(Vector3.UnitZ, Rotation.FromEuler(Pitch, QXFollowCamera.GetYAngle(heading) + aside));
        return !Physics.Raycast(middle, back, Distance, WallMask, out _);
    }
}
