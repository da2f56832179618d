/*
 * Fills the three maps in which texts are kept by number: words, messages and nicknames.
 * InitMessageTables empties them and then adds the rows table by table, each with the name of its
 * table. The maps are separate, so a word and a message may have the same number.
 */
namespace UIExtension;

public static partial class TextExtension
{
    /// <summary>Takes the texts from the message tables as they are now. Of two texts with one number the first stays.</summary>
    public static bool InitMessageTables()
    {
        // Has to come first: the Add methods don't overwrite, so texts from an earlier fill would
        // otherwise stay.
        Reset();
        // The order of the tables decides between equal numbers: a word from here takes precedence
        // over one in Message_UI.
        foreach (var row in TBL.Message_AchieveMissionTitle.Word.Array_) AddWord(row.ID, row.Text, "Message_AchieveMissionTitle");
        foreach (var row in TBL.Message_Item.Word.Array_) AddWord(row.ID, row.Text, "Message_Item");
        foreach (var row in TBL.Message_NonPCName.Word.Array_) AddWord(row.ID, row.Text, "Message_NonPCName");
        foreach (var row in TBL.Message_UI.Word.Array_) AddWord(row.ID, row.Text, "Message_UI");

        foreach (var row in TBL.Message_AchieveMissionTitle.Message.Array_) AddMessage(row.ID, row.Text, "Message_AchieveMissionTitle");
        foreach (var row in TBL.Message_Item.Message.Array_) AddMessage(row.ID, row.Text, "Message_Item");
        foreach (var row in TBL.Message_MessagePopup.Message.Array_) AddMessage(row.ID, row.Text, "Message_MessagePopup");
        foreach (var row in TBL.Message_Quest.Message.Array_) AddMessage(row.ID, row.Text, "Message_Quest");
        foreach (var row in TBL.Message_UI.Message.Array_) AddMessage(row.ID, row.Text, "Message_UI");

        foreach (var row in TBL.Message_NickName.NickName.Array_) AddNickName(row.ID, row.Text, "Message_NickName");
        return true;
    }

    /// <summary>
    /// TryAdd skips a number that is already there, and the caller gets no sign of it.
    /// </summary>
    public static void AddWord(int key, string text, string tableName) => wordMap.TryAdd(key, new TextEntry(text, tableName));

    public static void AddMessage(int key, string text, string tableName) => messageMap.TryAdd(key, new TextEntry(text, tableName));

    public static void AddNickName(int key, string text, string tableName) => nickNameMap.TryAdd(key, new TextEntry(text, tableName));

    /// <summary>Forgets all texts, also the words that were kept in another language.</summary>
    public static void Reset()
    {
        wordMap.Clear();
        messageMap.Clear();
        nickNameMap.Clear();
        success_text = "";
    }
}
