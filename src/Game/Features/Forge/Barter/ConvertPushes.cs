/*
 * Listens to the lobby's chat for news of converted items, and turns it into a chat line and, when
 * somebody else made the item, a popup. HearLobby ties OnNews to the callback or releases it;
 * OnNews reads the recipe from the text, tells an open barter scene of it and lets Announce build
 * the words.
 */
using System.Globalization;
using DB;
using Engine.Text;
using OutGame;
using TBL.ItemConvert;
using TBL.ItemTable;
using TBL.MessagePopupTable;
using UIExtension;
using ZozivuVIR;

namespace Game;

/// <summary>Announces the rare things that somebody has made.</summary>
internal sealed class ConvertPushes : FeaturePushes
{
    public override void HearLobby(ClientCallbackOverride_ lobby, bool on) => Pushes.Hear(on, ref lobby.OnChatFromServer_Callback__, OnNews);

    private static void OnNews(eChatType type, CharacterUid uid, string name, eCharacterClassType classType, short level, string text, Current _)
    {
        // The text of such news is the recipe's number alone, such as "12"; anything else is
        // dropped.
        if (type != eChatType.ItemConvert || !int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var recipe)) return;
        var isOwn = uid == RecordHost.Player.character_uid;
        if (!isOwn && Global.UIManager.GetCurScene() is UIItemConvertScene scene) scene.SetNeedRefreshCount(recipe);
        Global.ChatManager.AddSystemLine(ConvertInfo.FindAny(recipe) is { } row ? Announce(row.NotifyPopupID, row.ConvertItemID, isOwn, name) : "");
    }

    /// <summary>The line of the chat; the others see it as a popup, too.</summary>
    private static string Announce(int popupId, int itemId, bool isOwn, string name)
    {
        // A recipe without a popup gets no words either.
        if (popupId < 1) return "";
        var text = "";
        // Popup, message and item all have to be found, or the text stays empty.
        if (MessagePopup.Map_.TryGetValue(popupId, out var popup) && TextExtension.GetMessageText(popup.ContentMsgID, out _)
            && Item.Map_.TryGetValue(itemId, out var item))
        {
            var colour = Const.ItemGradeColor.GetGraedColor(item.Grade).ToHex();
            // The name goes through Markup.Plain because the line around it carries colour tags.
            text = TextExtension.GetMessageText(popup.ContentMsgID, $"<color=#{colour}>{TextExtension.GetText(item.Name)}</color>", Markup.Plain(name));
        }
        if (!isOwn) Global.UIManager.OpenMsgPopupWithItem(popupId, text, itemId, MsgPopupRewardType.Item);
        return text;
    }
}
