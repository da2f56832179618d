/*
 * Replaces the guardians on the stage with the form that a guardian gives the player. The
 * guardian's row leads to a form row, and that to a character path whose controller drives the
 * spawned actor. The actor is kept in _form, which dragging turns in preference to a guardian.
 */
using System.Numerics;
using MultiGame;
using TBL.PathInfoTable;
using FormRow = TBL.GuardianTransform.GuardianTransform;

namespace Game;

// Whom the player becomes with a guardian.
public sealed partial class UIGuardianPreviewScene
{
    private static readonly int s_attack = TextHash.Of("TAttack");

    [Authored] private Transform rootTrnasform = null!;
    private ActorObject? _form;

    public void LoadGuardianTransform(TBL.Guardian.Guardian tblGuardian)
    {
        // The stage is cleared before the lookup, so a guardian without a form leaves it empty and
        // the camera where it was.
        ReleaseGuardians();
        ReleaseGuardianTransform();
        if (!FormRow.Map_.TryGetValue(tblGuardian.GuardianTransformID, out var form) || !CharacterPath.Map_.TryGetValue(form.TransformResourcePathID, out var path)) return;
        _form = Global.CharacterManager.SpawnActorObject(
            -1, eObjectType.NONE, eObjectLayer.UIModel, form.TransformResourcePathID, null, path.InGameControllerPath, useOptimize: false, partsLoadAsync: true);
        if (_form == null) return;
        var body = _form.Transform;
        body.SetParent(rootTrnasform, keepWorld: false);
        (body.LocalPosition, body.LocalRotation, body.LocalScale) = (new Vector3(0, tblGuardian.UITransformPositionY, 0), Quaternion.Identity, new Vector3(tblGuardian.UITransformScale));
        if (_form._animationModule.Live()?.BaseAnimator.Live() is { } motion && motion.HasState(s_attack)) motion.Play(s_attack);
        // The Transform state makes the camera leap to its place instead of gliding.
        PlayCameraAnim(GuardianPreviewCameraState.Transform, 0);
    }

    public void ReleaseGuardianTransform()
    {
        if (_form) Global.ObjectManager.Destroy(_form, true);
        _form = null;
    }
}
