using Engine.UI;
using TBL.ItemGemSocket;

namespace Game;

/// <summary>Shows all colours that a socket can have.</summary>
public sealed partial class UIItemSocketListViewerPopup : UIPopup
{
    [Authored] private ListView scrollView = null!;

    /// <summary>How many stand side by side.</summary>
    [Authored] private int itemCountPerColumn = 2;

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        scrollView.Show<UIItemSocketRow>((ColorTypeInfo.Array_.Length + itemCountPerColumn - 1) / itemCountPerColumn, (row, index) => row.Show(index * itemCountPerColumn), fromTop: true);
    }

    public void OnClick_Close() => OnClose(true);
}
