/*
 * Turns a revive state into the title and comment that are shown, and a number of seconds into a
 * countdown, without keeping anything between calls.
 */
using UIExtension;

namespace Game;

/// <summary>What the fallen read: whether somebody can help, does, or has.</summary>
public static class ReviveTexts
{
    private const int Fallen = 10000075, HelpPossible = 10000076, BeingHelped = 10000077, Helped = 10000078, HelpedBy = 10000079, UpInSeconds = 10000080, NoHelp = 10000086;
    private const int UpInAMoment = 81000056;

    public static string Title(eReviveState state) => TextExtension.GetMessageText(state == eReviveState.eReviveComplete ? Helped : Fallen);

    /// <summary>
    /// A missing fallen or helper gives an empty name instead of failing. For eDead the world's
    /// settings decide: the fallen rises by itself in a moment, or no help comes. States not named
    /// here read as help being possible.
    /// </summary>
    public static string Comment(eReviveState state, Commander? fallen) => state switch
    {
        eReviveState.eReviveComplete => TextExtension.GetMessageText(HelpedBy, fallen.Live()?.Battle.HelperCommand.Live()?.DisplayName ?? ""),
        eReviveState.eReviveWating => TextExtension.GetMessageText(BeingHelped),
        eReviveState.eDead => TextExtension.GetMessageText(Global.GameManager.IngameSetting.World.RisesByItself ? UpInAMoment : NoHelp),
        _ => TextExtension.GetMessageText(HelpPossible),
    };

    /// <summary>Until they stand up by themselves.</summary>
    public static string Countdown(int seconds) => TextExtension.GetMessageText(UpInSeconds, seconds);
}
