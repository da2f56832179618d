/*
 * Feeds, opens and changes the option lines of equipment. FeedOptions turns other pieces into
 * option_open_exp, OpenOption spends it to fill the next line, and RollOptions draws new values
 * for the lines that are not locked. Unless the stone works at once, a roll waits as an offer in
 * equipmentOptionChangeInfoList until SettleOptions applies or drops it. Until then RollOptions
 * refuses another roll for the same piece.
 */
using DB.game;
using TBL.ItemOptionOpen;
using TBL.ItemTable;

namespace Service;

// The options of equipment: other pieces open them, stones change them.
internal sealed partial class Hand
{
    private const int MostPieces = 10, MostLocked = 2;

    /// <summary>Uses pieces up for the experience that they give to another.</summary>
    public void FeedOptions(ItemUid uid, List<ItemUid> pieces)
    {
        var fed = Equipment(uid, eSERVER_ERROR.ITEM_OPTION_OPEN_EXP_FAILURE_1_1);
        Need(fed.IsPossibleOpenOption() && pieces.Count is > 0 and <= MostPieces && !pieces.Contains(uid));
        Need(fed.accumulatedExp < fed.tblOpenExpInfo!.GetMaxExp(), eSERVER_ERROR.ITEM_OPTION_OPEN_EXP_FAILURE_5_7);
        // ConvertAll takes all pieces out of the bag before the first is counted, so a uid that is
        // listed twice is not found the second time and is refused.
        foreach (var piece in pieces.ConvertAll(TakeFromBag))
        {
            fed.option_open_exp += piece.giveExp;
            foreach (var gem in piece.Gems) GiveBack(gem, 1);
        }
    }

    /// <summary>Opens the next line of a piece that has gathered enough.</summary>
    public void OpenOption(ItemUid uid)
    {
        var piece = Equipment(uid, eSERVER_ERROR.ITEM_OPTION_OPEN_LINE_OPEN_FAILURE_1_1);
        var (line, need) = (piece.GetOpenOptionCount(), Need(piece.IsPossibleOpenOption() ? piece.tblOpenExpInfo : null).OpenNeedEXP);
        // The number of open lines is also the index of the next one. With two open, need[2] is
        // compared and then subtracted, and what is left over stays for the line after.
        Need(line < need.Length && line < piece.option_open_value_id.Length && piece.option_open_exp >= need[line], eSERVER_ERROR.ITEM_OPTION_OPEN_LINE_OPEN_FAILURE_5_1);
        piece.option_open_exp -= need[line];
        piece.option_open_value_id[line] = DrawOption(piece, line);
        Advance(eQuestObjectiveTargetType.ItemOptionOpen, piece.item_id);
    }

    /// <summary>New options for all lines that are not kept. Most stones let the player choose between both sets.</summary>
    /// <param name="stone">Which of the stones of the piece's grade.</param>
    public void RollOptions(ItemUid uid, List<int> locked, int stone)
    {
        var piece = Equipment(uid, eSERVER_ERROR.ITEM_OPTION_OPEN_CHANGE_FAILURE_1_1);
        Need(piece.IsPossibleOptionChange() && !Tables.equipmentOptionChangeInfoList.Exists(offer => offer.item_uid == uid), eSERVER_ERROR.ITEM_OPTION_OPEN_CHANGE_FAILURE_7_4);
        var lines = piece.option_open_value_id;
        // No more than two lines can be locked, none of them twice, and at least one has to remain
        // to be rolled.
        Need(locked.Count <= MostLocked && locked.Count < lines.Length && locked.Distinct().Count() == locked.Count && locked.TrueForAll(line => line >= 0 && line < lines.Length));
        var stones = Need(OpenStoneInfo.Map_.GetValueOrDefault(piece.GetGrade()));
        var material = Need(ContentsUseLink.Map_.GetValueOrDefault(stones.DefaultNeedRequireContentsUseLinkID.ElementAtOrDefault(stone)));
        var count = stones.GetNeedStoneCount(stone, locked.Count);
        Need(count > 0);
        Use(material, count);
        // The -1 marks a locked line: Apply writes only values above 0 and so leaves it as it is.
        int[] rolled = [.. lines.Select((_, line) => locked.Contains(line) ? -1 : DrawOption(piece, line))];
        if (ItemOpenStone.Map_.GetValueOrDefault(material.ID) is { Immediate_change: true }) Apply(piece, rolled);
        else Tables.equipmentOptionChangeInfoList.Add(new t_equip_item_option_open_change_info { character_uid = Uid, item_uid = uid, option_open_value_id = rolled });
        Tally(eAchievementType.Item_Option_Change_Count);
    }

    /// <summary>The player has chosen between the old and the new options.</summary>
    public void SettleOptions(ItemUid uid, bool takesNew)
    {
        var offer = Need(Tables.equipmentOptionChangeInfoList.Find(offer => offer.item_uid == uid),
            takesNew ? eSERVER_ERROR.ITEM_OPTION_OPEN_CHANGE_YES_FAILURE_2_2 : eSERVER_ERROR.ITEM_OPTION_OPEN_CHANGE_NO_FAILURE_2_1);
        // Only accepting needs the piece itself; declining just drops the offer.
        if (takesNew) Apply(Equipment(uid, eSERVER_ERROR.ITEM_OPTION_OPEN_CHANGE_YES_FAILURE_1_1), offer.option_open_value_id);
        Tables.equipmentOptionChangeInfoList.Remove(offer);
    }

    private static void Apply(t_equip_item piece, int[] rolled)
    {
        for (var line = 0; line < rolled.Length; line++)
            if (rolled[line] > 0) piece.option_open_value_id[line] = rolled[line];
    }

    private int DrawOption(t_equip_item piece, int line)
    {
        var group = Need(RandomLineOptionGroup.Map_.GetValueOrDefault(Need(piece.tbl_equip).LineOptionGroup.ElementAtOrDefault(line)));
        var drawn = deed.Random.Next(group.Prob.Sum(static weight => weight));
        // Takes one weight after another from the draw until it falls below 0. With weights 50, 30
        // and 20, a draw of 60 goes to 10 and then to -20, which gives index 1.
        var index = Array.FindIndex(group.Prob, weight => (drawn -= weight) < 0);
        return group.OptionID[index];
    }
}
