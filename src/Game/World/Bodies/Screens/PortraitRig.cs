using System.Collections;
using PlayerClass = TBL.PlayerTable.Character;

namespace Game;

/// <summary>
/// Draws somebody's picture once, when his body has all its parts. Give each rig a place of its own, or people stand in each other's pictures.
/// </summary>
public partial class PortraitRig : Component
{
    private const int Pixels = 512;

    [Authored] private Camera renderCamera = null!;
    [Authored] private Transform actorStandTransform = null!;

    /// <summary>Where the camera stands for each class, in the order of <see cref="s_classes"/>.</summary>
    [Authored] private Transform[] cameraTransforms = [];

    private static readonly eCharacterClassType[] s_classes =
    [
        eCharacterClassType.Varnoth, eCharacterClassType.Ashvel, eCharacterClassType.Nimsa, eCharacterClassType.Tovira, eCharacterClassType.Kesso, eCharacterClassType.Quenlor,
    ];

    private ActorObject? _actorObject;

    /// <summary>The picture is the caller's, who destroys it. False when there will be none.</summary>
    public bool Draw(CharacterAppearanceInfo look, Action<RenderTexture> drawn)
    {
        Clear();
        if (Array.Find(PlayerClass.Array_, row => row.ClassType == look.ClassType) is not { } row) return false;
        _actorObject = Global.CharacterManager.SpawnActorObject(-1, MultiGame.eObjectType.PLAYER, eObjectLayer.UIModel, row.Resource_Path_ID, look, "", false, true);
        if (_actorObject == null) return false;
        _actorObject.Transform.SetPositionAndRotation(actorStandTransform.Position, actorStandTransform.WorldRotation);
        PlaceCamera(look.ClassType);
        return StartRoutine(DrawWhenDressed(_actorObject, drawn)) is not null;
    }

    protected override void OnCreated() => renderCamera.Enabled = false;

    protected override void OnDestroyed() => Clear();

    private void PlaceCamera(eCharacterClassType type)
    {
        var place = cameraTransforms.ElementAtOrDefault(Array.IndexOf(s_classes, type));
        if (place == null)
        {
            Log.Error("Cannot find trnasform in UIRaidPortraitActor");
            place = cameraTransforms.FirstOrDefault() ?? Transform;
        }
        renderCamera.Transform.SetPositionAndRotation(place.Position, place.WorldRotation);
    }

    private IEnumerator DrawWhenDressed(ActorObject body, Action<RenderTexture> drawn)
    {
        yield return null;
        while (body && body.IsChangeSkin) yield return null;
        yield return null;
        if (body == null) yield break;
        ScreenLight.Shine(body);
        var picture = new RenderTexture(Pixels, Pixels);
        renderCamera.Target = picture;
        renderCamera.Render();
        renderCamera.Target = null;
        Clear();
        drawn(picture);
    }

    private void Clear()
    {
        if (_actorObject) Global.ObjectManager.Destroy(_actorObject, true);
        _actorObject = null;
    }
}
