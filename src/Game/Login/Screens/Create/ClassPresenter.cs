using System.Numerics;
using DB.game;
using MultiGame;
using TBL.PlayerCreateTable;
using TBL.PlayerTable;

namespace Game;

/// <summary>Stands in for a class while it presents itself: a character with the class's first look and outfit.</summary>
public sealed partial class ClassPresenter : Component
{
    private const float FadeSeconds = 0.2f;

    public eCharacterClassType ClassType;

    /// <summary>Sees the character, and its picture in the floor.</summary>
    public Camera Camera = null!;

    private readonly FloorMirror _mirror = new();
    private ActorObject? _actor;

    public void Play(string state) => _actor.Live()?._animationModule.Live()?.BaseAnimator.Live()?.FadeInSeconds(TextHash.Of(state), FadeSeconds, normalizedTime: 0);

    protected override void OnEnabled()
    {
        if (Array.Find(Character.Array_, row => row.ClassType == ClassType) is not { } row) return;
        _actor = Global.CharacterManager.SpawnActorObject(
            -1, eObjectType.PLAYER, eObjectLayer.UIModel, row.Resource_Path_ID, FirstLook(), "", useOptimize: false, partsLoadAsync: false);
        if (_actor == null) return;
        _actor.Transform.SetParent(Transform, keepWorld: false);
        _actor.Transform.SetLocal(Vector3.Zero, Quaternion.Identity, Vector3.One);
        if (Camera) _mirror.Show(_actor, Camera, CharacterStage.MirrorTint);
    }

    protected override void OnLateFrame()
    {
        ScreenLight.Shine(_actor, CharacterStage.Light);
        _mirror.Update(Transform.Position.Y);
    }

    protected override void OnDisabled()
    {
        _mirror.Hide();
        if (_actor) Global.ObjectManager.Destroy(_actor, true);
        _actor = null;
    }

    private CharacterAppearanceInfo FirstLook()
    {
        var outfit = Array.Find(EquipView.Array_, row => row.ClassType == ClassType);
        var looks = new t_customizing();
        SharedProcess.SetDefaultCustomizing(looks, ClassType);
        return new CharacterAppearanceInfo(ClassType, outfit is null ? [] : [outfit.Weapon_ItemID[0], outfit.Body_ItemID[0]], null, looks);
    }
}
