using DB;
using DB.trade;
using TBL.ItemGemSocket;
using TBL.ItemTable;
using TBL.Trade;

namespace Game;

/// <summary>What the character in play looks for on the market. It is remembered while he plays; the tab is not.</summary>
internal sealed class TradeSearch
{
    private readonly Dictionary<TradeScale, (int Min, int Max)> _ranges = [];

    /// <summary>None for what anybody can wear.</summary>
    public eCharacterClassType Class { get; set; } = RecordHost.Player.class_type;

    /// <summary>Leaves out what nobody offers.</summary>
    public bool ShowRegistItemOnly { get; set; }

    /// <summary>Says which ranges count.</summary>
    public MainCategory Category { get; private set; } = null!;

    public List<eInvenItemType> Kinds { get; private set; } = [];

    /// <summary>Beside each kind the grade of its gems; 0 for any.</summary>
    private IReadOnlyList<short> GemGrades { get; set; } = [];

    public bool IsForGuardians => Kinds.Any(IsGuardian);

    /// <summary>What a server is to look for. It leaves the grade to the client.</summary>
    public TradeBounds Bounds
    {
        get
        {
            var (sockets, enchant, options) = (Asked(TradeScale.Sockets), Asked(TradeScale.Enchant), Asked(TradeScale.Options));
            return new(sockets.Min, sockets.Max, enchant.Min, enchant.Max, options.Min, options.Max);
        }
    }

    public static bool IsGuardian(eInvenItemType kind) => kind is >= eInvenItemType.Guardian and <= eInvenItemType.Myth_Guardian;

    /// <summary>Looks at one of the tabs, or at a part of it.</summary>
    public void Choose(MainCategory category, SubCategory? part)
    {
        Category = category;
        Kinds = part is null ? [category.ViewItemType] : [.. part.ViewItemType];
        GemGrades = part?.GemGrade ?? [];
    }

    /// <summary>The range that is looked for, within the scale of the tables.</summary>
    public (int Min, int Max) RangeOf(TradeScale scale) =>
        _ranges.TryGetValue(scale, out var range) ? (Math.Clamp(range.Min, 0, scale.Top), Math.Clamp(range.Max, 0, scale.Top)) : (0, scale.Top);

    public void SetRange(TradeScale scale, int min, int max)
    {
        if ((min, max) == (0, scale.Top)) _ranges.Remove(scale);
        else _ranges[scale] = (min, max);
    }

    public void RemoveRanges() => _ranges.Clear();

    /// <summary>Whether the category can be narrowed down by a scale.</summary>
    public bool Uses(TradeScale scale) =>
        scale == TradeScale.Grade ? Category.UseGradeFilter
        : scale == TradeScale.Enchant ? Category.UseEnchantFilter
        : scale == TradeScale.Options ? Category.UseOpenFilter
        : Category.UseGemSlotFilter;

    /// <summary>The ranges in a line; empty when there is none.</summary>
    public string Write() => string.Join(", ", TradeScale.All.Where(IsNarrowed).Select(scale => RangeOf(scale) is var (min, max) ? scale.Write(min, max) : ""));

    /// <summary>Whether the tab lists an item, offered or not.</summary>
    public bool Lists(Item row)
    {
        if (!row.Tradeable || !FitsGrade(row.Grade)) return false;
        if (row.ItemGroupType == eItemGroupType.Equipment)
        {
            if (!EquipItem.Map_.TryGetValue(row.ID, out var piece)) return false;
            if (Class != eCharacterClassType.None && piece.EquipClassType != eCharacterClassType.None && piece.EquipClassType != Class) return false;
        }
        var kind = Kinds.FindIndex(listed => listed == row.InventoryType);
        if (kind < 0) return false;
        var grade = row.InventoryType == eInvenItemType.Gem ? GemGrades.ElementAtOrDefault(kind) : (short)0;
        return grade <= 0 || !GemInfo.Map_.TryGetValue(row.ID, out var gem) || gem.GemGrade == grade;
    }

    public bool Lists(TBL.Guardian.Guardian row) => row.Tradeable && Kinds.Contains(row.InvenType);

    /// <summary>Whether an offer is shown. Who can wear it does not matter here.</summary>
    public bool Shows(TradeGoods goods) =>
        goods.Guardian is { } guardian ? guardian.tradeable : goods.Item is { tbl_item: { Tradeable: true } row } && FitsGrade(row.Grade);

    private bool FitsGrade(int grade) => !IsNarrowed(TradeScale.Grade) || RangeOf(TradeScale.Grade) is var (min, max) && grade >= min && grade <= max;

    private bool IsNarrowed(TradeScale scale) => _ranges.ContainsKey(scale) && Uses(scale) && RangeOf(scale) != (0, scale.Top);

    private (byte Min, byte Max) Asked(TradeScale scale)
    {
        if (!IsNarrowed(scale)) return (0, (byte)scale.Limit);
        var (min, max) = RangeOf(scale);
        return ((byte)min, (byte)(max == scale.Top ? scale.Limit : max));
    }
}
