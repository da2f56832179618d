/*
 * Every Init overload turns its table row into a Goods and hands it to Show, which paints the two
 * images and keeps the matching explanation for a later press.
 */
using System.Numerics;
using Engine.UI;
using TBL.CostTable;
using TBL.ExpTable;
using TBL.ItemTable;
using TBL.Title;

namespace Game;

/// <summary>The picture of something that can be gained, without an amount. A press on it tells more.</summary>
public sealed partial class UIItemRewardContainer : Component
{
    [Authored] private Image _imgIcon = null!;
    [Authored] private Image _imgGrade = null!;
    [Authored] private Button button = null!;
    private Action<Vector3>? _explain;

    public void Init(Item tblItem) => Show(Goods.Of(tblItem));

    public void Init(EquipItem tblEquip) => Show(Goods.Of(new t_local_item(tblEquip.ID)));

    public void Init(Cost tblCost) => Show(Goods.Of(tblCost));

    public void Init(Exp tblExp) => Show(Goods.Of(tblExp));

    /// <summary>
    /// An id that is not in the title table leaves the earlier picture and explanation in place.
    /// </summary>
    public void Init(short titleId)
    {
        if (TitleTable.Map_.TryGetValue(titleId, out var title)) Show(Goods.Of(title));
    }

    /// <summary>
    /// Passes on where this picture stands, so the explanation can open there; before the first
    /// Init a press does nothing.
    /// </summary>
    public void OnClick() => _explain?.Invoke(Transform.Position);

    protected override void OnCreated() => button.OnClick.Add(OnClick);

    private void Show(Goods goods)
    {
        goods.Paint(_imgIcon, _imgGrade);
        _explain = goods.Explain;
    }
}
