using DB.game;
using Engine.UI;

namespace Game;

/// <summary>The sockets of a piece of equipment with their gems.</summary>
public sealed partial class ItemDetailGemOption : UIComponent
{
    [Authored] private ItemDetailGemOptionDesc[] gemOptionDescs = [];

    /// <summary>Stands between two sockets.</summary>
    [Authored] private SceneObject? objGemLineDeco;

    public void SetData(t_equip_item? item)
    {
        var hasSocket = item?.IsExistsSocket() == true;
        Owner.SetActive(hasSocket);
        if (!hasSocket) return;
        for (var i = 0; i < gemOptionDescs.Length; i++) gemOptionDescs[i].SetData(item!, i);
        objGemLineDeco.Show(gemOptionDescs.Count(line => line.Owner.ActiveSelf) > 1);
    }
}
