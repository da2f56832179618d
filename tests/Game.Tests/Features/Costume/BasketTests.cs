/*
 * Puts two costumes of one group into the table, one each for two classes, and checks that the
 * costume looked up for group 9 follows the player's class, with -1 for a class that has none.
 */
using DB;
using Protocol.Tests.Tables;
using TBL.ItemTable;

namespace Game.Tests.Features.Costumes;

public sealed class BasketTests : GameHost
{
    [Theory]
    [InlineData(eCharacterClassType.Varnoth, 1)]
    [InlineData(eCharacterClassType.Kesso, 2)]
    [InlineData(eCharacterClassType.Nimsa, -1)]
    public void Each_class_is_shown_its_own_costumes(eCharacterClassType wearer, int shown)
    {
        Rows.Set<Costume>("ID=1 ClassItemGroupID=9 EquipClassType=Varnoth", "ID=2 ClassItemGroupID=9 EquipClassType=Kesso");
        RecordHost.Player.character.class_type = wearer;
        Assert.Equal(shown, UICostumeGachaScene.GetCostumeId(true, 9));
    }
}
