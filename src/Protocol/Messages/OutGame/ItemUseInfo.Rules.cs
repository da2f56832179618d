/*
 * Sets both fields at construction; the qualifier tells them from the like-named parameters.
 */
namespace OutGame;

public partial class ItemUseInfo
{
    public ItemUseInfo(int item_id, short use_count) => (this.item_id, this.use_count) = (item_id, use_count);
}
