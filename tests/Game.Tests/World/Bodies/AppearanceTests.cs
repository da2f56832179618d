/*
 * Checks how a look is put together from equipment, costumes and customizing, and how its colours
 * and sliders are read. The items and colours are the rows that BodyHost sets up. Parts turns the
 * list of a look into tuples, so the comparisons cover the order of the parts as well as their
 * contents.
 */
using PartsType = Game.CharacterAppearanceInfo.PartsType;

namespace Game.Tests.World.Bodies;

public class AppearanceTests : BodyHost
{
    [Fact]
    public void Costumes_cover_equipment_and_take_its_enchant_level()
    {
        // Item 15 has a row without a part and 99 has no row; neither adds anything to the look.
        var sword = Wear(Sword, Shirt, 15, 99);
        sword[1].enchant_level = 4;
        var look = Look(sword, Cover(Gala, Lantern, 99));
        Assert.Equal(
            [(PartsType.EquipItem, "Weapon", 0, null), (PartsType.EquipItem, "Body", 4, null), (PartsType.Costume, "Body", 4, ""), (PartsType.Costume, "Back", 0, "Backpack"), (PartsType.Customizing, "Head", 0, null)],
            Parts(look));

        // Two pieces for one slot: the first counts from now on.
        var next = Wear(Coat, Shirt);
        // The coat comes first and takes the Body slot with level 7; the shirt after it is left
        // out.
        next[0].enchant_level = 7;
        look.UpdateData(next);
        Assert.Equal([(PartsType.Costume, "Body", 0, ""), (PartsType.Costume, "Back", 0, "Backpack"), (PartsType.Customizing, "Head", 0, null), (PartsType.EquipItem, "Body", 7, null)], Parts(look));
        look.UpdateData(Cover());
        Assert.Equal(["Head", "Body"], look._partsDataList.Select(part => part._partsName));
    }

    [Theory]
    [InlineData(1, 1, 0.50196f, 0)]
    [InlineData(2, 1, 1, 1)]
    [InlineData(3, 0, 0, 0)]
    public void Colours_come_from_their_rows(int row, float red, float green, float blue)
    {
        var look = new CharacterAppearanceInfo(eCharacterClassType.Kesso, (ItemId[]?)null, null, new DB.game.t_customizing { skin_color = row, head_blend_shape_weight = [10] });
        // Row 1 holds ff8000, and hexadecimal 80 is 128 / 255, about 0.50196. Row 2 begins with a
        // # and is expected as white; row 3 does not exist and leaves all four values at zero.
        Assert.Equal((red, green, blue, row == 3 ? 0f : 1f), (look._skinColor.R, MathF.Round(look._skinColor.G, 5), look._skinColor.B, look._skinColor.A));
        // What is missing of the sliders stays in the middle.
        Assert.Equal([10, 50, 50, 50, 50, 50, 50, 50], look._headBlendShapeWeight!);
    }

    private static IEnumerable<(PartsType, string, int, string?)> Parts(CharacterAppearanceInfo look) =>
        look._partsDataList.Select(part => (part._partsType, part._partsName, part._partsItemLevel, part._anchorName));
}
