using Engine.UI;
using TBL.ItemTable;

namespace Game;

/// <summary>All blueprints; those that the player holds can be chosen.</summary>
public sealed partial class UIPaperList : UIComponent
{
    [Authored] private Button _closeBtn = null!;

    /// <summary>Its first child is copied for each blueprint.</summary>
    [Authored] private Transform _papers = null!;

    public void Open(Action<int> onChosen)
    {
        this.Show(true);
        using var slots = new PooledRows<UIPaperInfoSlot>(_papers);
        foreach (var paper in MakePaper.Array_)
            if (Item.Map_.ContainsKey(paper.ID))
                slots.Next().SetData(paper, chosen =>
                {
                    this.Show(false);
                    onChosen(chosen);
                });
    }

    protected override void OnCreated() => _closeBtn.OnClick.Set(() => this.Show(false));
}
