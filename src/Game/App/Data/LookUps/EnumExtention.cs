/*
 * Turns enum values into texts for the player: a switch chooses a text number, and the text tables
 * give the words for it. Item kinds ask DataManager, while costume slots and purchase limits ask
 * TextExtension. Where the number is kept in a variable first, 0 marks a value without a text and
 * is answered before any look-up.
 */
using Game;
using static eInvenItemType;

namespace UIExtension.Table;

/// <summary>Words for kinds of things; a kind without one is empty.</summary>
public static class EnumExtention
{
    public static string GetItemTypeString(this eInvenItemType invenitemType)
    {
        // Kinds may share a word: Belt and Shoes both give 110221, and Potion gives the same
        // 130164 as EnchantStone. A kind that isn't listed ends at 0 and so shows nothing.
        var word = invenitemType switch
        {
            Weapon => 110024,
            Armor or Belt or Gloves or Shoes => 110221,
            Necklace or Earring or Ring => 110026,
            Rune => 100370,
            Charm => 100380,
            eInvenItemType.Guardian => 120166,
            MakePaper => 200142,
            MakeMaterial => 150014,
            CostumeMaterial => 100230,
            EnchantStone or EnchantPaper or EnchantReset or EnchantPrevent or RandomBox or GemRandomBox or EnchantRandomBox
                or GuardianRandomBox or Potion or NickChange or SkillPoint or TransportationScroll => 130164,
            OptionChangeStone => 100130,
            Gem => 110100,
            CostumeWeapon => 101030,
            CostumeClothes or CostumeHead => 101040,
            CostumeBack => 101050,
            _ => 0,
        };
        return word == 0 ? "" : Global.DataManager.GetTextFromID(word);
    }

    public static string GetEquipSlotNmae(this eWearingCostumeType wearingCostumeType) => wearingCostumeType switch
    {
        eWearingCostumeType.Weapon => TextExtension.GetText(101000),
        eWearingCostumeType.Clothes => TextExtension.GetText(101010),
        eWearingCostumeType.Back => TextExtension.GetText(101020),
        _ => "",
    };

    /// <summary>How often a product may still be bought, and how often in all.</summary>
    public static string GetTextShopPurchaseLimit(this eShopPurchaseLimitType limitType, int value, int limitValue)
    {
        // Server and Character each have four texts: without a period, by day, by week and by
        // month.
        var word = limitType switch
        {
            eShopPurchaseLimitType.Server => 60002260,
            eShopPurchaseLimitType.ServerDay => 60002270,
            eShopPurchaseLimitType.ServerWeek => 60002280,
            eShopPurchaseLimitType.ServerMonth => 60002290,
            eShopPurchaseLimitType.Character => 60002300,
            eShopPurchaseLimitType.CharacterDay => 60002310,
            eShopPurchaseLimitType.CharacterWeek => 60002320,
            eShopPurchaseLimitType.CharacterMonth => 60002330,
            _ => 0,
        };
        // The text's places are filled in this order, value first and limitValue second.
        return word == 0 ? "" : TextExtension.GetText(word, value, limitValue);
    }
}
