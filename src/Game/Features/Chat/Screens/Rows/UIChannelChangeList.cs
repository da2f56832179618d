/*
 * Shows one channel in the list of UIChannelChange: its name, its state in words and colour, and a
 * button to move there. The state's number indexes both s_stateTexts and the authored
 * linkChannelColor, so the two must keep the same order. State 1, for example, takes text 61100004
 * and the second colour.
 */
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>A channel to which the player can change, and how full it is.</summary>
public sealed partial class UIChannelChangeList : UIComponent
{
    private const int Here = 61100007;

    /// <summary>By state: shut, busy, quiet.</summary>
    private static readonly int[] s_stateTexts = [61100005, 61100004, 61100003];

    [Authored] private TextGraphic linkChannelName = null!;
    [Authored] private TextGraphic linkChannelState = null!;
    [Authored] private Image linkChnnelStateCorlor = null!;
    [Authored] private Button linkChannelChangeButton = null!;
    [Authored] private SceneObject linkChnnelSelect = null!;

    /// <summary>By state.</summary>
    [Authored] private Color[] linkChannelColor = [];

    /// <param name="index">0 for none, which hides the row.</param>
    public void SetChannel(string typeName, bool isNowChannel, ChannelUid index, eBusyState channelState, Action<ulong> onChannelChange)
    {
        this.Show(index != 0);
        // A place past the end of the list arrives as a default channel with number 0, and the
        // rest of the row is left as it was because it is hidden.
        if (index == 0) return;
        linkChannelName.Text = isNowChannel ? TextExtension.GetText(Here) : $"{typeName} {index.Value}";
        linkChannelState.SetText(s_stateTexts.ElementAtOrDefault((int)channelState));
        linkChannelState.Color = linkChnnelStateCorlor.Color = linkChannelColor.ElementAtOrDefault((int)channelState);
        // There is no button for a channel that takes nobody, nor for the one the player is
        // already in.
        linkChannelChangeButton.Show(channelState != eBusyState.Deny && !isNowChannel);
        // Set at each fill, because the handler captures the number of the channel that the row
        // shows now.
        linkChannelChangeButton.OnClick.Set(() => onChannelChange(index.Value));
        linkChnnelSelect.Show(isNowChannel);
    }
}
