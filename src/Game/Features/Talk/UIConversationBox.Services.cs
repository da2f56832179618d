using Engine.UI;
using UIExtension;
using Reaction = TBL.Reaction.ReactionGroup;

namespace Game;

// What the player may ask of whoever speaks. It is there from the first line on, for those who know the lines.
public sealed partial class UIConversationBox
{
    /// <summary>What each service's button is a copy of.</summary>
    [Authored] private Button _serviceButton = null!;

    private void OfferServices(int group)
    {
        if (_serviceButton == null) return;
        foreach (var service in Services.Of(group))
        {
            var button = _serviceButton.Copy(_serviceButton.Transform.Parent!);
            if (button.GetComponentInChildren<TextGraphic>(includeInactive: true) is { } label) label.Text = TextExtension.GetText(service.CastingMessage);
            button.OnClick.Add(() => Choose(service));
            button.Owner.SetActive(true);
        }
    }

    private void Choose(Reaction service)
    {
        End();
        if (ContentsOpenManager.GetContentsOpenStatus(service.ContentsID) == ContentsOpenStatus.NotOpen)
            ContentsOpenManager.ShowContentsNotOpenPopup(service.ContentsID);
        else
            Main.Instance.Live()?.OpenContentsAction(service.ContentsID);
    }
}
