using DB.game;
using MultiGame;
using PlayerClass = TBL.PlayerTable.Character;

namespace Game;

// A player as its records describe it; the slot makes this body itself.
public sealed partial class CharacterUISlot
{
    private ActorObject? _dressed;
    private eCharacterClassType _dressedClass;

    /// <summary>Shows a player, or changes the clothes of the one that is shown.</summary>
    /// <param name="tried">Takes the place of what is worn there.</param>
    public void Dress(PCTables player, params List<t_item> tried) => Dress(new CharacterAppearanceInfo(
        player.class_type, WithTried(player.equipment, tried, static item => item.GetEquipSlot()),
        WithTried(player.costume_equipment, tried, static item => item.GetEquipSlot()), player.customizing));

    public void Dress(CharacterAppearanceInfo look)
    {
        if (_dressed && _dressedClass == look.ClassType)
        {
            _dressed.SetParts(look, (int)_dressed._layer);
            UpdateTransform();
            return;
        }
        Undress();
        if (Array.Find(PlayerClass.Array_, row => row.ClassType == look.ClassType) is not { } row) return;
        _dressed = Global.CharacterManager.SpawnActorObject(
            -1, eObjectType.PLAYER, eObjectLayer.UIModel, row.Resource_Path_ID, look, "", useOptimize: false, partsLoadAsync: true);
        if (_dressed == null)
        {
            Log.Error($"There is no body for {look.ClassType}.");
            return;
        }
        _dressedClass = look.ClassType;
        Init(_dressed, row.Resource_Path_ID);
    }

    private void Undress()
    {
        if (_dressed) Global.ObjectManager.Destroy(_dressed, true);
        _dressed = null;
    }

    private static List<T> WithTried<T, TPlace>(List<T> worn, List<t_item> tried, Func<T, TPlace> placeOf) where T : t_item =>
        [.. tried.OfType<T>().Concat(worn).DistinctBy(placeOf)];
}
