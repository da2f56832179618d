using DB.game;
using MultiGame;
using TBL.ItemTable;
using PlayerClass = TBL.PlayerTable.Character;

namespace Game;

// A player as its records describe it; the slot makes this body itself.
public sealed partial class CharacterUISlot
{
    private ActorObject? _dressed;
    private eCharacterClassType _dressedClass;

    /// <summary>Shows a player, or changes the clothes of the one that is shown.</summary>
    /// <param name="tried">Takes the place of what is worn there, and is hidden by nothing.</param>
    public void Dress(PCTables player, params List<t_item> tried)
    {
        var equipment = WithTried(player.equipment, tried, static item => item.GetEquipSlot());
        var costumes = WithTried(player.costume_equipment, tried, static item => item.GetEquipSlot());
        costumes.RemoveAll(worn => tried.Exists(item => EquipItem.Map_.TryGetValue(item.item_id, out var piece) && piece.PartName == Costume.Map_.GetValueOrDefault(worn.item_id)?.PartName));
        Dress(new CharacterAppearanceInfo(player.class_type, equipment, costumes, player.customizing));
    }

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
