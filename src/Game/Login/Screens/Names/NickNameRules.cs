using Engine.UI;

namespace Game;

/// <summary>What the client asks of a character's name before any server hears it.</summary>
internal static class NickNameRules
{
    private const int Longest = 8;
    private const int Nothing = 9000000, TooLong = 5400200, NotAllowed = 5400100;

    /// <summary>Reads a name; false when the player has been told what is wrong with it.</summary>
    public static bool TryRead(InputField? input, out string name)
    {
        name = input.Live()?.Text.Trim() ?? "";
        var refusal = name.Length == 0 ? Nothing : name.Length > Longest ? TooLong : HasBadWords(name) ? NotAllowed : 0;
        // After it the player may write on.
        if (refusal != 0) Global.UIManager.OpenMsgPopup(refusal, () => input.Live()?.Activate());
        return refusal == 0;
    }

    /// <summary>Checks the words as soon as the player has finished writing.</summary>
    public static void CheckWords(string text)
    {
        if (text.Trim() is { Length: > 0 } name && HasBadWords(name)) Global.UIManager.OpenMsgPopup(NotAllowed);
    }

    private static bool HasBadWords(string name) =>
        BannedWordsUtil.IsMatchBann(name) || BannedWordsUtil.IsMatchPermit(BannedWordsUtil.PermitType._NAME, name);
}
