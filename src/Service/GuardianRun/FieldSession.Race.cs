/*
 * Takes stakes on the current race and pays them out once it is over. SetGuardianRunEncouragement
 * checks and charges the stakes and puts them in the character's RaceBook. SettleStakes moves
 * finished ones from there to the results, and it runs before results are sent and can also be
 * called from elsewhere. ResultOf builds the race again from the date and number on the stake, so
 * settling needs no channel.
 */
using DB.festival;
using MultiGame.GuardianRun;

namespace Service;

// Stakes on the guardians' race. They are settled by the race's outcome, which stands however long it takes to ask for it.
internal sealed partial class FieldSession
{
    /// <summary>So many results a character can look at.</summary>
    private const int MostResults = 60;

    // A code is also the number of the message that explains it.
    private const eSERVER_ERROR RunAlready = (eSERVER_ERROR)20000052;

    /// <summary>What a hopeless runner pays at most, for each coin.</summary>
    private const float HighestPay = 20;

    public override void SetGuardianRunEncouragement(Encouragement[]? encouragements, Delegate_SetGuardianRunEncouragement__out__ return_action__, Current current__) =>
        _player.Do(deed =>
        {
            Need(_channel.Race != null && encouragements is { Length: > 0 });
            var (race, rules) = (Race.At(deed.Now), Race.Rules);
            // Stakes are taken only between the choice of the runners and the start; any other
            // phase answers with RunAlready.
            Need(race.PhaseAt(deed.Now).State == eGuardianRunChannelState.ENCOURAGEMENT, RunAlready);
            // One request may name a lane only once. A later request may add to the same lane, and
            // the limit below counts both.
            Need(encouragements.DistinctBy(static stake => stake.LaneNumber).Count() == encouragements.Length);
            var book = deed.TouchOrAdd(Service.Races, Me.Uid.Value);
            // The limit holds for the whole race, not for one request: with 300 staked earlier, a
            // request of 200 counts as 500. Summed as long, so that large amounts cannot wrap
            // around and slip under it.
            var all = encouragements.Sum(static stake => (long)stake.Amount) + StakesOn(race, book).Sum(static stake => stake.amount);
            Need(all <= rules.MaxEncouragement);
            var placed = new List<t_guardian_run_encouragement>();
            foreach (var stake in encouragements)
            {
                var runner = Need(race.RunnerOf(stake.LaneNumber));
                // Stakes must be whole multiples of the exchange value; with a value of 10, 30
                // passes and 35 does not. The middle check also keeps the remainder from dividing
                // by zero.
                Need(stake.Amount > 0 && rules.ExchangeCostValue > 0 && stake.Amount % rules.ExchangeCostValue == 0);
                deed.Mine.Pay(rules.CostType, stake.Amount);
                // The new stakes join the book only after the loop, so the highest known id stays
                // the same and placed.Count tells them apart: if 7 is the highest, they become 8,
                // 9 and so on.
                placed.Add(new t_guardian_run_encouragement
                {
                    date = race.Date,
                    play_index = race.Index,
                    encouragement_id = 1 + book.stakes.Select(static known => known.encouragement_id).DefaultIfEmpty().Max() + placed.Count,
                    character_uid = Me.Uid,
                    lane_number = stake.LaneNumber,
                    guardian_id = runner.Row.GuardianID,
                    amount = stake.Amount,
                    update_date = deed.Now,
                });
            }
            // This race has not started, so a number already drawn for it or for later races of
            // the day is dropped and will be drawn anew.
            RaceDay.Forget(deed, race);
            book.stakes.AddRange(placed);
            book.stat.encouragement_count += placed.Count;
            return placed.Sent();
        }, (code, placed) => return_action__(code, placed ?? []));

    public override void GetGuardianRunEncouragementResults(Delegate_GetGuardianRunEncouragementResults__out__ return_action__, Current current__)
    {
        // Settles first, so that a race which has just ended is already in the answer. Without a
        // book the list is empty and the statistics are blank.
        SettleStakes(() =>
        {
            var book = Service.Races.Find(Me.Uid.Value);
            return_action__(eSERVER_ERROR.SUCCESS, book?.results.Sent() ?? [], (book?.stat ?? new t_guardian_run_pc_stat()).Sent());
        });
    }

    /// <summary>Clears the list; everything in it is paid.</summary>
    public override void ArrangementGuardianRunRewards(Delegate_ArrangementGuardianRunRewards__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.TouchOrAdd(Service.Races, Me.Uid.Value).results.Clear(), return_action__.Invoke);

    /// <summary>What the character has on the runners of a race.</summary>
    public List<t_guardian_run_encouragement> StakesOn(Race race) => Service.Races.Find(Me.Uid.Value) is { } book ? StakesOn(race, book).ToList().Sent() : [];

    /// <summary>Pays for the races that are over, also for those that ended while the character was away.</summary>
    public void SettleStakes(Action? then = null)
    {
        // Looks without a deed first; if nothing is over, or there is no book, only the
        // continuation runs.
        if (Service.Races.Find(Me.Uid.Value)?.stakes.Exists(stake => IsOver(stake, Service.Now)) != true)
        {
            then?.Invoke();
            return;
        }
        _player.Do(deed =>
        {
            var book = deed.TouchOrAdd(Service.Races, Me.Uid.Value);
            // FindAll returns a list of its own, so stakes can be removed from the book inside the
            // loop. Removing each one is what keeps it from being paid twice.
            foreach (var stake in book.stakes.FindAll(stake => IsOver(stake, deed.Now)))
            {
                book.stakes.Remove(stake);
                var result = ResultOf(stake, deed);
                if (result.reward_amount > 0)
                {
                    deed.Mine.Give(Race.Rules.CostType, (int)result.reward_amount);
                    book.stat.reward_hit_count++;
                    book.stat.high_reward_amount = Math.Max(book.stat.high_reward_amount, result.reward_amount);
                }
                // The latest goes to the front, so the trimming below cuts the oldest from the
                // end.
                book.results.Insert(0, result);
            }
            if (book.results.Count > MostResults) book.results.RemoveRange(MostResults, book.results.Count - MostResults);
        }, _ => then?.Invoke());
    }

    private static IEnumerable<t_guardian_run_encouragement> StakesOn(Race race, RaceBook book) =>
        book.stakes.Where(stake => stake.date == race.Date && stake.play_index == race.Index);

    /// <summary>
    /// Counts from the finish on, without the rest period that follows it. The race has started by
    /// then, which ResultOf needs before it asks for the courses.
    /// </summary>
    private static bool IsOver(t_guardian_run_encouragement stake, DateTime now) => now >= Race.Of(stake.date, stake.play_index).Finish;

    /// <summary>
    /// A winner pays one less the commission, divided by its chance, and at most HighestPay. With a
    /// commission of 0.1 and a chance of 0.25 a coin pays 3.6, so 100 bring 360; a chance of 0.02
    /// would give 45 and is held at 20. Fractions of the product are cut off. Any other place pays
    /// nothing, and an empty lane or another guardian in it returns the stake with a factor of 1.
    /// </summary>
    private static t_guardian_run_encouragement_result ResultOf(t_guardian_run_encouragement stake, Deed deed)
    {
        var race = Race.Of(stake.date, stake.play_index);
        var runner = race.RunnerOf(stake.lane_number);
        var courses = race.Run(deed);
        var rank = runner == null ? 0 : Race.PlaceOf(runner.Lane, courses);
        // Whoever was staked on does not run any more: the stake comes back.
        var times = runner?.Row.GuardianID != stake.guardian_id ? 1 : rank != 1 ? 0 : Math.Min(HighestPay, (1 - Race.Rules.CommissionRatio) / runner.Chance);
        return new t_guardian_run_encouragement_result
        {
            character_uid = stake.character_uid,
            date = stake.date,
            play_index = stake.play_index,
            encouragement_id = stake.encouragement_id,
            lane_number = stake.lane_number,
            guardian_id = stake.guardian_id,
            rank = rank,
            race_seconds = runner == null ? 0 : courses[runner.Lane].Time,
            amount = stake.amount,
            reward_amount = (long)(stake.amount * times),
            update_date = deed.Now,
        };
    }
}
