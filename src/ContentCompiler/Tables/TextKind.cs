using TBL;

namespace ContentCompiler.Tables;

/// <summary>Texts that are looked up together by one number, from whichever of their sheets they come.</summary>
/// <param name="Home">The sheet that takes the texts which other sheets write out instead of naming a number.</param>
internal sealed record TextKind(string Name, ISheet Home, params ISheet[] Others)
{
    public static readonly TextKind[] All =
    [
        new("Word", TBL.Message_UI.Word.Sheet_,
            TBL.Message_AchieveMissionTitle.Word.Sheet_, TBL.Message_Item.Word.Sheet_, TBL.Message_NonPCName.Word.Sheet_, TBL.LoginMessageTable.LoginMessage.Sheet_),
        new("Message", TBL.Message_UI.Message.Sheet_,
            TBL.Message_AchieveMissionTitle.Message.Sheet_, TBL.Message_Item.Message.Sheet_, TBL.Message_MessagePopup.Message.Sheet_,
            TBL.Message_Quest.Message.Sheet_, TBL.LoginMessageTable.LoginMessage.Sheet_),
        new("Nickname", TBL.Message_NickName.NickName.Sheet_),
        new("LoginMessage", TBL.LoginMessageTable.LoginMessage.Sheet_),
    ];

    public IEnumerable<ISheet> Sheets => Others.Prepend(Home);
}
