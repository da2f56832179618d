/*
 * Shows one row of bodies for each class, wearing the models that the item table offers it. Build
 * reads the table through Troupe.Gather, pairs weapons with armour and enters one body for each
 * pair.
 */
using System.Numerics;
using DB.game;
using Engine;
using Game;
using MultiGame;
using TBL.ItemTable;

namespace Gallery.Bodies;

[Exhibit("equipment", "Every class in all that it can wear, one of each model")]
internal static class WornEquipment
{
    private const float Apart = 1.05f, Behind = 1.5f, Step = 1.7f;

    public static void Build(Stage stage)
    {
        Troupe.Gather();
        foreach (var (row, type) in Troupe.Classes.Index())
        {
            // Items that share a Part count as one model, and the first of them stands for it;
            // items without a Part are left out.
            var worn = EquipItem.Array_.Where(item => item.EquipClassType == type && item.Part != "").DistinctBy(static item => item.Part).ToLookup(static item => item.EquipSlot);
            // Zip stops at the shorter list: twelve weapons and ten suits of armour give ten
            // bodies.
            var pairs = worn[eWearingEquipmentType.Weapon].Zip(worn[eWearingEquipmentType.Armor]).ToArray();
            foreach (var (column, (weapon, armour)) in pairs.Index())
            {
                List<t_equip_item> equipment = [new t_equip_item { item_id = weapon.ID }, new t_equip_item { item_id = armour.ID }];
                var appearance = new CharacterAppearanceInfo(type, equipment, null, Troupe.Looks(type, 1));
                // Each row is centred by its own length, so four pairs stand from -1.575 to 1.575.
                Troupe.Enter((int)type, eObjectType.PLAYER, new Vector3((column - (pairs.Length - 1) / 2f) * Apart, row * Step, row * Behind), 180, appearance);
            }
        }
        stage.Camera.FieldOfView = 26;
        stage.Camera.Transform.Position = new Vector3(0, 5.6f, -25);
        stage.Camera.Transform.LookAt(new Vector3(0, 5.2f, 3));
    }
}
