/*
 * Selects the table in which a reward's id is looked up; None looks up nothing.
 */
namespace Game;

public enum MsgPopupRewardType
{
    None = 0,
    Item = 1,
    Guardian = 2,
}
