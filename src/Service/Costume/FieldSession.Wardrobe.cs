/*
 * Serves the wardrobe requests: costume draws, paid or free, making a costume from materials, and
 * the rewards of the style ladder. Each handler does its work inside _player.Do, where Need ends a
 * request that doesn't meet its conditions. The draws are left to CostumeDraw, while making and
 * the ladder work on the player's Hand directly.
 */
using TBL.Costume;

namespace Service;

// Costumes that are drawn or made, and what looking good is worth.
internal sealed partial class FieldSession
{
    public override void BuyCostumeGacha(short iCount, short iGachaID, Delegate_BuyCostumeGacha__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            // The key holds basket and count, so the same basket with another count is a different
            // request.
            deed.Once((iGachaID, iCount));
            var draw = new CostumeDraw(deed.Mine, iGachaID);
            draw.Buy(iCount);
            // Returns the whole draw because the answer shows two rewards, the drawn ones and the
            // featured costume.
            return draw;
        }, (code, draw) => return_action__(code, draw?.Drawn.Shown!, draw?.Certain.Shown!));

    public override void BuyCostumeGachaFree(short iGachaID, Delegate_BuyCostumeGachaFree__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var draw = new CostumeDraw(deed.Mine, iGachaID);
            // Uses no ticket and doesn't add to the count toward the featured costume, so there is
            // no Certain to answer with.
            draw.TakeFree();
            return draw.Drawn.Shown;
        }, return_action__.Invoke);

    public override void MakeCostumeEquip(short costumeMakeID, Delegate_MakeCostumeEquip__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            deed.Once(costumeMakeID);
            var recipe = Need(CostumeMake.Map_.GetValueOrDefault(costumeMakeID));
            Need(deed.Mine.Tables.CanMakeCostume(recipe), eSERVER_ERROR.NOT_ENOUGH_RESOURCE);
            // Materials and quantities are paired by position, and Zip stops at the shorter list.
            foreach (var (material, count) in recipe.MaterialID.Zip(recipe.Quantity)) deed.Mine.UseItem(material, count);
            var reward = deed.Mine.Reward(eRewardReasonType.None);
            reward.AddItem(CostumeDraw.Resolve(recipe.CostumeID, recipe.IsClassItemGroup, deed.Mine.Tables.class_type), 1);
            // Exactly one costume must have come out, or the request fails instead of answering
            // without one.
            Need(reward.Shown.costumeItems.Count == 1);
            return reward.Shown;
        }, return_action__.Invoke);

    /// <summary>The steps of the ladder pay once each, one after the other.</summary>
    public override void StyleUpgradeReward(short nextStyleLevel, Delegate_StyleUpgradeReward__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            var style = deed.Mine.Tables.costume_style;
            var step = Need(StyleLevelInfo.Map_.GetValueOrDefault(nextStyleLevel), eSERVER_ERROR.INVALIDE_COSTUME_STYLE_LEVEL);
            // At level 3 only 4 is accepted; asking for 3 again or for 5 fails, so no step is paid
            // twice or skipped.
            Need(nextStyleLevel == style.style_level + 1, eSERVER_ERROR.INVALIDE_COSTUME_STYLE_LEVEL);
            // The experience is only compared with the step's minimum, not spent, so it goes on
            // counting toward later steps.
            Need(style.style_exp >= step.MinExp, eSERVER_ERROR.NEED_MORE_COSTUME_STYLE_EXP);
            (style.style_level, style.update_date) = (nextStyleLevel, deed.Now);
            var reward = deed.Mine.GiveFixed(eRewardReasonType.StyleLevelUp, [step.RewardID], eSERVER_ERROR.ITEM_USE_OVERFLOW_COST);
            // The answer has no place for the reward, so the client learns of it through this
            // call.
            deed.Then(() => Client!.OnDropReward(0, SceneId, reward));
        }, return_action__.Invoke);
}
