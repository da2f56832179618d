using System.Numerics;
using TBL.NPCTable;
using TBL.Quest;

namespace Game;

// Whom the player talks to. The two face each other, not too near, and the camera goes aside, so that the player's back hides nobody.
public sealed partial class UIConversationBox
{
    private const float SecondsAside = 0.7f;

    private const float Distance = 4.4f;

    /// <summary>How steeply the camera looks down, the best first: over a bench or a stall when there is no way past it.</summary>
    private static readonly float[] s_pitches = [9, 25, 40];

    /// <summary>Low, since the box covers the lower part of the picture.</summary>
    private const float LookAtHeight = 0.55f;

    /// <summary>Who is hidden below this height is seen well enough.</summary>
    private const float HipHeight = 0.7f;

    /// <summary>Whoever stands nearer than the first steps back to the second.</summary>
    private const float TooNear = 1.1f, Apart = 1.5f;
    private const float SecondsToStepBack = 0.3f;

    /// <summary>How high the player's guardian floats, and how far beside him in the picture.</summary>
    private const float GuardianHeight = 1, GuardianDistance = 1;

    /// <summary>How far to the side of the player's view the camera may stand, the best first. A wall at its back would push it into the player.</summary>
    private static readonly float[] s_views = [62, -62, 90, -90, 115, -115, 35, -35];

    /// <summary>Degrees to the side of straight back, where a wall or a thing may stand.</summary>
    private static readonly float[] s_waysBack = [0, 40, -40, 80, -80, 120, -120];

    /// <summary>Where the player steps back from and to.</summary>
    private (Vector3 From, Vector3 To) _stepBack;
    private float _stepSeconds = SecondsToStepBack;

    /// <summary>Where the player's guardian floats meanwhile; none for behind his shoulder.</summary>
    private Vector3? _besidePlayer;

    /// <summary>The camera has left the player's back.</summary>
    private bool _isAside;

    /// <summary>None when nobody who speaks stands before the player, who hears a voice or a story then.</summary>
    public Commander? Partner { get; private set; }

    private static QXFollowCamera? Camera => Level.Instance.Live()?.GetGameMgr<BaseGameManager>().Live()?.FollowCamera;

    private void FacePartner(int group)
    {
        if (OwnPlayer.Current is not { } player) return;
        if (TalkView.Of(group) is { } view && Camera is { } onlooker)
        {
            _isAside = true;
            view.Show(onlooker, SecondsAside);
            return;
        }
        if (FindPartner(player, group) is not { } partner) return;
        Partner = partner;
        Global.AutoMoveManager.StopAutoMove();
        player.LookAtTarget(partner);
        partner.LookAtTarget(player);
        // Nobody is asked anything at gunpoint.
        if (Level.Instance.Live()?.IsInBattle == true) player.Anim?.SetAnimatorTrigger(CharacterAnimatorHash.PeaceIdle);
        var place = StepBack(player, partner);
        var middle = (place + partner.TF.Position) / 2 + Vector3.UnitY * LookAtHeight;
        var heading = (partner.TF.Position - place) with { Y = 0 };
        if (Camera is not { } camera) return;
        var eyes = place + camera.GetTargetAnchorPosition(0) - player.TF.Position;
        var hips = Vector3.UnitY * HipHeight;
        var (pitch, aside) = FindView(camera, middle, heading, eyes, place + hips, partner.TF.Position + hips);
        _besidePlayer = BesidePlayer(aside);
        _isAside = true;
        camera.StartCutSceneMode(SecondsAside, SecondsAside, middle, middle + heading, pitch, pitch, aside, aside, Distance, Distance);
    }

    /// <summary>Where a guardian hides neither of them from the camera: on the player's other side, as he sees it.</summary>
    private static Vector3 BesidePlayer(float aside)
    {
        var right = Vector3.Transform(Vector3.UnitX, Rotation.FromEuler(0, aside));
        return right * (right.Z < 0 ? GuardianDistance : -GuardianDistance) + Vector3.UnitY * GuardianHeight;
    }

    /// <summary>The first view in which nothing hides either of them, or else the first that shows the player's face.</summary>
    private static (float Pitch, float Aside) FindView(QXFollowCamera camera, Vector3 middle, Vector3 heading, Vector3 eyes, params ReadOnlySpan<Vector3> hips)
    {
        (float, float)? second = null;
        foreach (var pitch in s_pitches)
            foreach (var aside in s_views)
            {
                var place = PlaceOf(middle, heading, pitch, aside);
                if (!camera.CanStand(place, eyes)) continue;
                if (SeesAll(camera, place, hips)) return (pitch, aside);
                second ??= (pitch, aside);
            }
        return second ?? (s_pitches[0], s_views[0]);
    }

    private static bool SeesAll(QXFollowCamera camera, Vector3 place, ReadOnlySpan<Vector3> points)
    {
        foreach (var point in points)
            if (!camera.CanStand(place, point)) return false;
        return true;
    }

    /// <summary>Whom the player has spoken to, or who else stands there and speaks.</summary>
    private static NonPlayer? FindPartner(Player player, int group)
    {
        var offered = (Global.UIManager.FindChildHUD<UIActionControlWidget>(eHUDName.ActionControl)?.InteractObject as NonPlayer).Live();
        return offered && IsHeard(offered, group) ? offered : Speakers.FindBeside(player.GetPosition(), group);
    }

    /// <summary>A quest may end beside somebody who has no part in what is said then.</summary>
    private static bool IsHeard(NonPlayer person, int group) =>
        group == 0 || NPC.Map_.TryGetValue(person.tableIDX, out var row) && Array.Exists(Conversation.Array_, line => line.GroupID == group && line.CharName == row.Name);

    /// <summary>Where the player will stand.</summary>
    private Vector3 StepBack(Player player, Commander partner)
    {
        var (own, other) = (player.TF.Position, partner.TF.Position);
        var way = (own - other) with { Y = 0 };
        if (way.Length() >= TooNear) return own;
        var away = (way.LengthSquared() > 0.01f ? way.Unit() : partner.TF.Forward) * Apart;
        foreach (var turn in s_waysBack)
        {
            var place = other + Vector3.Transform(away, Rotation.FromEuler(0, turn));
            if (!QXPathFinder.IsEnableMoveDirect(own, place)) continue;
            (_stepBack, _stepSeconds) = ((own, place), 0);
            return place;
        }
        return own;
    }

    private void StepOn(float seconds)
    {
        if (_stepSeconds >= SecondsToStepBack || OwnPlayer.Current is not { } player || Partner.Live() is not { } partner) return;
        _stepSeconds += seconds;
        player.SetPosition(Vector3.Lerp(_stepBack.From, _stepBack.To, Math.Min(1, _stepSeconds / SecondsToStepBack)));
        player.LookAtTarget(partner);
        partner.LookAtTarget(player);
    }

    /// <summary>Another one may come during the talk, when the skill of the first ends.</summary>
    private void PlaceGuardian()
    {
        if (OwnPlayer.Current?.Guardian.Live() is { } guardian) guardian.Elsewhere = _besidePlayer;
    }

    private void LeavePartner()
    {
        if (_isAside) Camera?.StopCutSceneMode();
        (Partner, _besidePlayer, _isAside) = (null, null, false);
        PlaceGuardian();
    }

    private static Vector3 PlaceOf(Vector3 middle, Vector3 heading, float pitch, float aside) =>
        middle - Vector3.Transform(Vector3.UnitZ, Rotation.FromEuler(pitch, QXFollowCamera.GetYAngle(heading) + aside)) * Distance;
}
