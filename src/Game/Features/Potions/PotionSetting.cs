using DB;
using TBL.PotionTable;

namespace Game;

/// <summary>
/// Which health potion the potion button drinks, and at what health it does so by itself. Kept on this device for each character, as
/// places in the tables.
/// </summary>
public static class PotionSetting
{
    /// <summary>The place of the button's potion among those that it can hold.</summary>
    public static int Potion
    {
        get => Preferences.GetInt(PotionKey, 0);
        set => Preferences.SetInt(PotionKey, value);
    }

    /// <summary>The place of the threshold among those to choose from; the first one is never reached.</summary>
    public static int Condition
    {
        get => Preferences.GetInt(ConditionKey, 0);
        set => Preferences.SetInt(ConditionKey, value);
    }

    /// <summary>Whether there is a threshold yet.</summary>
    public static bool IsChosen => Preferences.Has(ConditionKey);

    /// <summary>Drinks by itself at so many per cent of health; 0 for never.</summary>
    public static int AutomaticUse => QuickPotionAutoUse.Array_.ElementAtOrDefault(Condition)?.AutomaticUse ?? 0;

    private static string PotionKey => $"GamePlay_AutoPortion_{RecordHost.Player.character_uid}";

    private static string ConditionKey => $"GamePlay_AutoPotionCondition_{RecordHost.Player.character_uid}";

    public static bool IsEquippedPotion(int itemId) => itemId != 0 && itemId == GetEquipedPotionItemId();

    /// <summary>0 for none.</summary>
    public static int GetEquipedPotionItemId() => QuickPotion.Array_.ElementAtOrDefault(Math.Max(0, Potion))?.ItemID ?? 0;

    /// <summary>False for what the button cannot hold.</summary>
    public static bool SetEquippedPotion(int potionItemId)
    {
        var place = Array.FindIndex(QuickPotion.Array_, potion => potion.ItemID == potionItemId);
        if (place < 0) return false;
        Potion = place;
        return true;
    }
}
