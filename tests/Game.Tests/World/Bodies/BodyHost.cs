/*
 * Sets up a client with a handful of item rows and gives its tests short ways to dress a body. The
 * constructor fills the rows first and then opens the tables. A test makes lists with Wear and
 * Cover, joins them with Look, spawns the body with Enter and reads its meshes with Seen.
 */
using DB.game;
using Game.Tests.Data;
using MultiGame;
using Protocol.Tests.Tables;
using TBL.ItemEnchantEffect;
using TBL.ItemTable;
using TBL.PathInfoTable;
using TBL.PlayerTable;

namespace Game.Tests.World.Bodies;

/// <summary>The client with a small wardrobe: a shirt, a coat, a sword that glows when it is enchanted, and costumes over them.</summary>
public abstract class BodyHost : GameHost
{
    /// <summary>
    /// Lost has a row, but it names a part that the Tin model does not contain.
    /// </summary>
    protected const int Shirt = 11, Coat = 12, Sword = 13, Lost = 14, Gala = 21, Lantern = 22;

    protected BodyHost() : base(BodyContent.Folder)
    {
        Rows.Set<CharacterPath>("Path_ID=1 Path=Models/Tin PreviewControllerPath=Models/Tin");
        Rows.Set<EquipItem>(
            $"ID={Shirt} PartName=Body Part=Models/Tin_Shirt", $"ID={Coat} PartName=Body Part=Models/Tin_Coat",
            $"ID={Sword} PartName=Weapon Part=Models/Tin_Sword", $"ID={Lost} PartName=Body Part=Models/Tin_Lost", "ID=15");
        Rows.Set<Costume>($"ID={Gala} PartName=Body Part=Models/Tin_Coat AnchorType=None", $"ID={Lantern} PartName=Back Part=Models/Lantern AnchorType=Backpack");
        Rows.Set<Customizing>("index=1 ClassType=Kesso PartType=Head PartName=Head Part=Models/Tin_Head");
        Rows.Set<CustomizingColor>("index=1 MaskingColor=ff8000", "index=2 MaskingColor=#ff8000");
        // The lists belong together by place: levels 3 to 5 take Glow and 6 to 9 take Blaze, so a
        // sword below level 3 has no effect.
        Rows.Set<ItemEnchantEffect>($"ItemID={Sword} AttachEffectAnchor01=RIGHT_HAND EnchantLvMin=3|6 EnchantLvMax=5|9 AttachEffect=Effects/Glow|Effects/Blaze");
        GameTables.Open(BodyContent.Folder, FramesUntil);
    }

    protected static List<t_equip_item> Wear(params int[] items) => [.. items.Select(item => new t_equip_item { item_id = item })];

    protected static List<t_costume_equip_item> Cover(params int[] items) => [.. items.Select(item => new t_costume_equip_item { item_id = item })];

    /// <summary>
    /// The first head slider stands at 0 and the others at the middle, 50, so only the first can
    /// alter the shape.
    /// </summary>
    protected static CharacterAppearanceInfo Look(List<t_equip_item> equipment, List<t_costume_equip_item>? costumes = null) =>
        new(eCharacterClassType.Kesso, equipment, costumes, new t_customizing { hair_color = 1, skin_color = 1, head_blend_shape_weight = [0, 50, 50, 50, 50, 50, 50, 50] });

    /// <summary>
    /// The look may be null. The mark at the end only quiets the compiler, so a failed spawn would
    /// reach the test as null.
    /// </summary>
    protected static ActorObject Enter(CharacterAppearanceInfo? look, bool overFrames = false) =>
        Global.CharacterManager.SpawnActorObject(-1, eObjectType.PLAYER, eObjectLayer.Friend, 1, look, "", useOptimize: true, overFrames)!;

    /// <summary>The meshes on a body, in order.</summary>
    protected static IEnumerable<string> Seen(ActorObject body) =>
        body.GO.GetComponentsInChildren<SkinnedMeshRenderer>().Select(part => part.Mesh!.Name).Order(StringComparer.Ordinal);
}
