/*
 * Builds a scrolling catalogue in which each grade has a heading row followed by rows of its
 * guardians. OnCreated lays out all rows once; OnGetItemByIndex turns one into a list item when
 * the list asks for it. Selection and dimming live in two fields, not in the slots. A change to
 * either re-marks the rows on show, and the others get their marks from Fill when they come into
 * view.
 */
using Engine.UI;
using TBL.Guardian;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>All guardians that there are, the highest grade first.</summary>
public sealed partial class UIGuardianCatalogList : UIComponent
{
    /// <summary>The heading, then the row of slots.</summary>
    [Authored] private ListView _list = null!;

    /// <summary>A heading has no guardians.</summary>
    private readonly List<(Grade Grade, GuardianRow[] Guardians)> _rows = [];
    /// <summary>
    /// An ID; the catalogue widget passes 0 for nobody.
    /// </summary>
    private int _selected;
    private bool _showsForms;

    public Action<UIGuardianSlot>? onClickCallback { get; set; }

    /// <summary>
    /// Read from the row template, so the number of slots there decides how the guardians are split
    /// up.
    /// </summary>
    private int PerRow => _list.Templates[1].GetComponent<GuardianSlotListItem>()!.SlotCount;

    public void SetSelectGuardian(int guardianId)
    {
        _selected = guardianId;
        UpdateSlotState();
    }

    /// <summary>Whose form nobody can take is dimmed.</summary>
    public void ShowGuardianTransformMode(bool showsForms)
    {
        _showsForms = showsForms;
        UpdateSlotState();
    }

    protected override void OnCreated()
    {
        foreach (var grade in Grade.Array_.OrderByDescending(static grade => grade.GuardianGrade))
        {
            // A grade without guardians still gets its heading, as Chunk yields no rows for an
            // empty array. With 7 guardians and 3 slots a row, the heading is followed by rows of
            // 3, 3 and 1.
            var guardians = Array.FindAll(GuardianRow.Array_, guardian => guardian.GuardianGrade == grade.GuardianGrade);
            _rows.Add((grade, []));
            _rows.AddRange(guardians.OrderByDescending(static guardian => guardian.Quality).ThenBy(static guardian => guardian.ID).Chunk(PerRow).Select(row => (grade, row)));
        }
        _list.Init(_rows.Count, OnGetItemByIndex);
    }

    private void UpdateSlotState()
    {
        foreach (var item in _list.Shown)
            if (item.GetComponent<GuardianSlotListItem>() is { } row)
                foreach (var slot in row.guardianSlotList)
                    if (slot.Owner.ActiveSelf) Mark(slot);
    }

    private ListItem? OnGetItemByIndex(ListView list, int index)
    {
        var (grade, guardians) = _rows[index];
        // The empty array is what tells a heading from a row of slots, so a row of slots must
        // never be added without guardians.
        var item = list.NewItem(list.Templates[guardians.Length == 0 ? 0 : 1].Name)!;
        if (guardians.Length == 0) item.GetComponent<UIGuardianCatalogGroup>()!.SetTitle(grade);
        else Fill(item.GetComponent<GuardianSlotListItem>()!, guardians);
        return item;
    }

    private void Fill(GuardianSlotListItem row, GuardianRow[] guardians)
    {
        row.Init();
        for (var i = 0; i < row.SlotCount; i++)
        {
            var slot = row.guardianSlotList[i];
            // The last row of a grade may be shorter than the template, and its spare slots are
            // hidden; UpdateSlotState passes over them for that reason.
            slot.Show(i < guardians.Length);
            if (i >= guardians.Length) continue;
            slot.SetData(guardians[i].ID);
            slot.SetLevel(0);
            slot.onClickCallback = OnClick_GuardianSlot;
            // Comes after SetData because Mark goes by the slot's tblGuardian.
            Mark(slot);
        }
    }

    private void Mark(UIGuardianSlot slot)
    {
        slot.SetSlotState(slot.tblGuardian?.ID == _selected ? eSlotState.eSelectItem : eSlotState.eNone);
        // Without a guardian the comparison with null is false, so such a slot is not dimmed.
        slot.SetDimmed(_showsForms && slot.tblGuardian?.GuardianTransformID < 1);
    }

    private void OnClick_GuardianSlot(UIGuardianSlot slot) => onClickCallback?.Invoke(slot);
}
