using System.Numerics;
using MultiGame;
using PlayerClass = TBL.PlayerTable.Character;

namespace Game;

/// <summary>Plays the own character in a cut scene, dressed as it is. Without a character the place stays empty.</summary>
public sealed partial class CutScenePlayer : Component
{
    /// <summary>The movement that it begins with.</summary>
    public string State = "Idle";

    private ActorObject? _body;

    protected override void OnEnabled()
    {
        if (!Global.Instance || DB.RecordHost.Player is not { } player) return;
        if (Array.Find(PlayerClass.Array_, row => row.ClassType == player.class_type) is not { } row) return;
        var look = new CharacterAppearanceInfo(player.class_type, player.equipment, player.costume_equipment, player.customizing);
        _body = Global.CharacterManager.SpawnActorObject(
            -1, eObjectType.PLAYER, eObjectLayer.Friend, row.Resource_Path_ID, look, "", useOptimize: false, partsLoadAsync: false);
        if (_body == null) return;
        _body.Transform.SetParent(Transform, keepWorld: false);
        _body.Transform.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);
        _body._animationModule.Live()?.BaseAnimator.Live()?.Play(TextHash.Of(State));
    }

    protected override void OnDisabled()
    {
        if (_body) Global.ObjectManager.Destroy(_body, true);
        _body = null;
    }
}
