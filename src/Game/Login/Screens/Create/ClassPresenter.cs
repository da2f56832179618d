using DB.game;
using MultiGame;
using TBL.PlayerCreateTable;
using TBL.PlayerTable;

namespace Game;

/// <summary>Stands in for a class while it presents itself: a character with the class's first look and outfit.</summary>
public sealed partial class ClassPresenter : StagePresenter
{
    public eCharacterClassType ClassType;

    /// <summary>Sees the character, and its picture in the floor; without one the floor is dull.</summary>
    public Camera? Camera;

    /// <summary>Whom its strokes and skills reach; none for a show without enemies.</summary>
    public StagedBlows? Blows;

    private readonly FloorMirror _mirror = new();

    protected override ActorObject? Enter() =>
        Array.Find(Character.Array_, row => row.ClassType == ClassType) is { } row
            ? Global.CharacterManager.SpawnActorObject(-1, eObjectType.PLAYER, eObjectLayer.UIModel, row.Resource_Path_ID, FirstLook(), "", useOptimize: false, partsLoadAsync: false)
            : null;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (Actor == null) return;
        if (Camera) _mirror.Show(Actor, Camera, CharacterStage.MirrorTint);
        if (Blows) Blows.Begin(Actor, ClassType);
    }

    protected override void OnLateFrame()
    {
        ScreenLight.Shine(Actor, CharacterStage.Light);
        _mirror.Update(Transform.Position.Y);
    }

    protected override void OnDisabled()
    {
        _mirror.Hide();
        if (Blows) Blows.End();
        base.OnDisabled();
    }

    private CharacterAppearanceInfo FirstLook()
    {
        var outfit = Array.Find(EquipView.Array_, row => row.ClassType == ClassType);
        var looks = new t_customizing();
        SharedProcess.SetDefaultCustomizing(looks, ClassType);
        return new CharacterAppearanceInfo(ClassType, outfit is null ? [] : [outfit.Weapon_ItemID[0], outfit.Body_ItemID[0]], null, looks);
    }
}
