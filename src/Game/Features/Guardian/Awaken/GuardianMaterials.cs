using DB;
using TBL.ItemTable;

namespace Game;

/// <summary>What it takes beside money to make another guardian of one, and how much of it the player has.</summary>
public sealed partial class GuardianMaterials : Engine.UI.UIComponent
{
    [Authored] private ForgeMaterial[] _materials = [];

    /// <summary>Tells what something is and where it is found.</summary>
    [Authored] private UIForgeQuickMoveToolTip _quickMoveTooltip = null!;

    /// <summary>There is enough of everything.</summary>
    public bool IsEnough { get; private set; }

    /// <param name="countsPieces">Equipment counts, too.</param>
    public void Show(int[] links, short[] counts, bool countsPieces)
    {
        IsEnough = true;
        for (var i = 0; i < _materials.Length; i++)
        {
            var link = ContentsUseLink.Map_.GetValueOrDefault(links.ElementAtOrDefault(i));
            var (held, need) = (CountOf(link, countsPieces), counts.ElementAtOrDefault(i));
            _materials[i].Show(link?.GetDisplayItemId() ?? 0, held, need, Explain);
            IsEnough &= held >= need || link is null;
        }
    }

    public void Close() => _quickMoveTooltip.Close();

    private static int CountOf(ContentsUseLink? link, bool countsPieces) =>
        link is null ? 0 : (int)RecordHost.Player.CountMaterial(link) + (countsPieces ? RecordHost.Player.SparePieces(link).Count() : 0);

    private void Explain(ItemSlot slot) => _quickMoveTooltip.SetQuickMoveToolTip(slot);
}
