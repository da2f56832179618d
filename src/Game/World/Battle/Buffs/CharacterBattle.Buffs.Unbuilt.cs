/*
 * Declares the buff operations of a character's battle, with bodies that do nothing but call
 * Unbuilt: none of them touches a buff, and the lookup by item passes on null.
 */
namespace Game;

public partial class CharacterBattle
{
    public void AddBuff(BuffInfo? buffInfo, bool isNew) => Unbuilt.Tell();

    public void RemoveBuff(BuffInfo? buffInfo) => Unbuilt.Tell();

    public void RemoveBuff(int index) => Unbuilt.Tell();

    public void ResetActiveBuffValue() => Unbuilt.Tell();

    /// <summary>Takes over the buffs with which the character came.</summary>
    public void InitializeBuffInfos() => Unbuilt.Tell();

    public void SetLowPriorityBuffAction() => Unbuilt.Tell();

    public BuffInfo? GetBuffStatByItem(TBL.ItemBuff.ItemBuff tbl_item_buff) => Unbuilt.Answer<BuffInfo?>(null);
}
