/*
 * Takes picked-up equipment and consumables through separate calls, each of which goes to
 * Unbuilt.Tell without its arguments.
 */
using DB.game;

namespace Game;

/// <summary>Lists what the player picks up.</summary>
public partial class UIItemDropWidget : UIHUD
{
    public void SetEquipItemData(List<t_equip_item> items, int network_scene_id) => Unbuilt.Tell();

    public void SetConsumeItemData(List<t_consume_item> items, int network_scene_id) => Unbuilt.Tell();
}
