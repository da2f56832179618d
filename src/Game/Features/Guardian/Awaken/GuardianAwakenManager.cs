using DB;
using DB.game;
using System.Globalization;
using TBL.Guardian;
using TBL.MessagePopupTable;
using UIExtension;

namespace Game;

/// <summary>Which guardians can be awakened, and how one hears of it.</summary>
public static partial class GuardianAwakenManager
{
    private const int HasAwakened = 6000350;

    private static AwakenRedDotData Seen => InPlay.Of<AwakenRedDotData>();

    /// <summary>A guardian can be awakened, and the player has not seen it yet.</summary>
    public static bool IsAwaken()
    {
        foreach (var guardian in RecordHost.Player.guardianList)
            if (IsCandidate(guardian) && !Seen.IsUid(guardian.guardian_uid)) return true;
        return false;
    }

    /// <summary>The player sees who can be awakened. True when somebody was new.</summary>
    public static bool UpdateAwaken()
    {
        var guardians = RecordHost.Player.guardianList;
        var added = guardians.Where(guardian => IsCandidate(guardian) && !Seen.IsUid(guardian.guardian_uid)).Select(guardian => guardian.guardian_uid).ToList();
        Seen.Refresh(guardians, added);
        return added.Count > 0;
    }

    /// <summary>A guardian that the page of awakening offers before others.</summary>
    public static bool IsUseGuardian(t_guardian checkGuardian)
    {
        if (checkGuardian.tblGuardian?.tblGrade is not { UIUseGradeUp: true } || checkGuardian.is_lock || checkGuardian.isExploring) return false;
        var level = checkGuardian.EnchantLevel;
        foreach (var row in GradeUp.Array_)
            if (row.EnchantLevel == level) return true;
        return false;
    }

    /// <param name="resultAction">Told whether it has awakened, and as whom; not called when the server refuses.</param>
    public static Task<bool> ReqAwakenGuardian(GuardianUid guardianUID, Action<bool, GuardianUid>? resultAction) =>
        Requests.Ask(server => server.GuardianGradeUp(guardianUID), reply => resultAction?.Invoke(reply.outResult, reply.outResultGuardianUID));

    /// <summary>Announces that somebody awakened a guardian.</summary>
    /// <param name="msg">The number of the guardian's row.</param>
    /// <param name="popupMsg">For the chat; empty when nobody knows the guardian.</param>
    public static void OpenPopupAwaken(CharacterUid character_uid, string name, string msg, out string popupMsg)
    {
        popupMsg = "";
        if (!int.TryParse(msg, NumberStyles.Integer, CultureInfo.InvariantCulture, out var id) || !TBL.Guardian.Guardian.Map_.TryGetValue(id, out var guardian)) return;
        if (guardian.tblGrade is not { } grade || MessagePopup.Map_.GetValueOrDefault(HasAwakened) is not { } popup) return;
        popupMsg = TextExtension.GetMessageText(popup.ContentMsgID, name, $"<color=#{grade.NameFontColor}ff>{TextExtension.GetText(guardian.Name)}</color>");
        if (popupMsg.Length > 0 && character_uid != RecordHost.Player.character_uid && grade.UIGradeUpServerNotify)
            Global.UIManager.OpenMsgPopupWithItem(HasAwakened, popupMsg, id, MsgPopupRewardType.Guardian);
    }

    private static bool IsCandidate(t_guardian guardian) => guardian.tblGuardian?.tblGrade is { UIUseGradeUp: true } && GradeUp.For(guardian) is not null;
}
