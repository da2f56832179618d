using TBL.ItemTable;

namespace DB.game;

public partial class t_equip_item
{
    /// <summary>What the sockets hold. Tables may have a placeholder of id 0, so an empty socket must not be looked up.</summary>
    public IEnumerable<int> Gems => gem_socket_item_id.Where(gem => gem > 0);

    public int GetEquipedGemCount() => gem_socket_item_id.Count(gem => gem != 0);
    public int GetSocketCount() => gem_socket_item_id.Length > 0 ? gem_socket_type.Count(color => color != eItemGemColorType.None) : 0;
    public bool IsExistsSocket() => Array.Exists(gem_socket_type, color => color != eItemGemColorType.None);
    public bool IsEmptySocket(int socketIndex) =>
        GetSocketColorType(socketIndex) != eItemGemColorType.None && GetSocketGemItemId(socketIndex) == 0;
    public eItemGemColorType GetSocketColorType(int socketIndex) => gem_socket_type.ElementAtOrDefault(socketIndex);
    public int GetSocketGemItemId(int socketIndex) => gem_socket_item_id.ElementAtOrDefault(socketIndex);

    /// <summary>Whether a gem in the item keeps it from being traded.</summary>
    public bool HaveUnableTradeGem() => Gems.Any(gem => Item.Map_.GetValueOrDefault(gem) is { Tradeable: false });
}
