using Const;
using TBL.ItemEnchant;
using TBL.ItemOptionOpen;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>A quality by which equipment is looked for. Each counts from 0 to its top.</summary>
internal abstract class TradeScale
{
    public static readonly TradeScale Grade = new Grades(), Enchant = new Enchants(), Options = new Lines(), Sockets = new Holes();

    public static readonly TradeScale[] All = [Grade, Enchant, Options, Sockets];

    public abstract int Top { get; }

    /// <summary>What to ask a server for when the top is looked for.</summary>
    public virtual int Limit => Top;

    /// <summary>Stands before the values; 0 where they speak for themselves.</summary>
    protected virtual int Name => 0;

    public virtual string Label(int value) => value.ToString();

    /// <summary>Tells a range in a few words.</summary>
    public string Write(int min, int max)
    {
        var values = min == max ? Label(min) : $"{Label(min)}~{Label(max)}";
        return Name == 0 ? values : $"{TextExtension.GetText(Name)} {values}";
    }

    private sealed class Grades : TradeScale
    {
        public override int Top => Item.Array_.Where(static row => row.Tradeable).Max(static row => (int?)row.Grade) ?? 0;

        public override string Label(int value) => $"<color=#{Utility.ColorToHexWithAlpha(ItemGradeColor.GetGraedColor(value))}>{ItemGradeText.GetGradeText(value)}</color>";
    }

    /// <summary>The top stands for all that lies above it, too.</summary>
    private sealed class Enchants : TradeScale
    {
        private const int Steps = 20;

        public override int Top => Steps;

        public override int Limit => ItemEnchantInfo.Array_.Max(static row => (int?)row.MaxEnchantLv) ?? 0;

        protected override int Name => 64200008;

        public override string Label(int value) => value == Steps ? $"{value}+" : base.Label(value);
    }

    private sealed class Lines : TradeScale
    {
        private const int FirstStep = 64200013;

        public override int Top => OpenExpInfo.Array_.Max(static row => (int?)row.OpenNeedEXP.Length) ?? 0;

        protected override int Name => 64200011;

        public override string Label(int value) => value <= 3 ? TextExtension.GetText(FirstStep + value) : "";
    }

    private sealed class Holes : TradeScale
    {
        public override int Top => EquipItem.Array_.Max(static row => (int?)row.GemSocketCountMax) ?? 0;

        protected override int Name => 64200012;
    }
}
