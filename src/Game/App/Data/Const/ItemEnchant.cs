namespace Const;

/// <summary>What equipment gives of itself.</summary>
public static class ItemEnchant
{
    /// <summary>In the order in which they are listed and summed up.</summary>
    public static readonly IReadOnlyList<eStatType> StatTypes = ItemStatus.StatTypes;
}
