using DB.game;

/// <summary>A set of equipment to which pieces are tried on. A bag holds hundreds, so only what belongs to a set has the whole counted anew.</summary>
internal sealed class Outfit
{
    private readonly t_equip_item?[] _pieces = new t_equip_item?[(int)eWearingEquipmentType.Charm];
    private decimal _power;

    public Outfit(List<t_equip_item> worn)
    {
        for (var i = 0; i < _pieces.Length; i++) _pieces[i] = worn.Find(item => item.GetEquipSlot() == eWearingEquipmentType.Weapon + (short)i);
        _power = SharedProcess.CountBattlePower(_pieces);
        BattlePower = SharedProcess.CalculateBattlePower(worn);
    }

    public IEnumerable<t_equip_item?> Pieces => _pieces;

    public int BattlePower { get; private set; }

    public void TakeIfBetter(t_equip_item item, eWearingEquipmentType slot)
    {
        ref var place = ref _pieces[slot - eWearingEquipmentType.Weapon];
        var (previous, power) = (place, _power - PowerOf(place) + PowerOf(item));
        place = item;
        if (item.GetSetId() > 0 || previous?.GetSetId() > 0) power = SharedProcess.CountBattlePower(_pieces);
        if ((int)power > BattlePower) (BattlePower, _power) = ((int)power, power);
        else place = previous;
    }

    private static decimal PowerOf(t_equip_item? piece) => (decimal)(piece?.itemStatus.battlePower ?? 0);
}
