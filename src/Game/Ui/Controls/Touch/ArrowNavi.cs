using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>An arrow that points to the field's way-point while the player has no target.</summary>
public sealed partial class ArrowNavi : UIHUD
{
    private Image? image;

    public void ShowNavi() => Owner.SetActive(true);

    public void HideNavi() => Owner.SetActive(false);

    /// <summary>Degrees from one direction to the other, 0 up to 360.</summary>
    public static float ContAngle(Vector3 fwd, Vector3 targetDir)
    {
        var lengths = fwd.Length() * targetDir.Length();
        if (lengths == 0) return 0;
        var angle = MathF.Acos(Math.Clamp(Vector3.Dot(fwd, targetDir) / lengths, -1, 1)) / Rotation.Radians;
        if (AngleDir(fwd, targetDir, Vector3.UnitY) != -1) return angle;
        angle = 360 - angle;
        return angle > 359.9999f ? angle - 360 : angle;
    }

    /// <summary>1 or −1 for the side on which a direction lies, 0 for straight ahead or behind.</summary>
    public static int AngleDir(Vector3 fwd, Vector3 targetDir, Vector3 up) => MathF.Sign(Vector3.Dot(Vector3.Cross(fwd, targetDir), up));

    protected override void OnStarted()
    {
        base.OnStarted();
        image = GetComponent<Image>();
    }

    protected override void OnFrame()
    {
        var level = Level.Instance.Live();
        if (image == null || level?.GetGameMgr<BaseGameManager>().Live() is not { } game || game.PlayerController.Live() is not { } controller) return;
        if (Camera.Main.Live() is not { } camera || level.CommanderMgr.Live()?.m_spPlayer.Live() is not { } player) return;

        var wayPoint = player.TargetCharacter ? null : game.WayPointPos;
        image.Enabled = wayPoint is not null;
        if (wayPoint is not { } place) return;
        // On the ground: a camera that looks down would keep the arrow from ever pointing straight ahead.
        var angle = ContAngle(camera.Transform.Forward with { Y = 0 }, (controller.Transform.Position - place) with { Y = 0 });
        Transform.LocalEulerAngles = new Vector3(0, 0, -(angle + 180));
    }
}
