/// <summary>
/// Checks operations that report progress, alone, in a sequence or side by side, and the asset
/// providers that hand out such operations. A part is finished in two moves, first its status and
/// then its completion, and a list of parts moves on or ends when that happens. The tests finish
/// parts by hand or by a timed call in the world, and then compare progress, status and results of
/// the whole.
/// </summary>
public class OperationTests
{
    [Theory]
    [InlineData(false, "first done, third done", 1, ProgressStatus.Success)]
    [InlineData(true, "first done", 1 / 3f, ProgressStatus.Failed)]
    public void A_sequence_goes_on_or_breaks_at_a_failure(bool breaks, string expected, float progress, ProgressStatus status)
    {
        using var test = new TestWorld();
        var told = new List<string>();
        var sequence = new ProgressOperationSequence(breakIfHasFailed: breaks);
        // Counts the ends, because the sequence must report its own only once, whether it broke
        // off or went through.
        var ends = 0;
        sequence.OnComplete += _ => ends++;
        foreach (var (name, end) in (ReadOnlySpan<(string, ProgressStatus)>)
        [
            ("first", ProgressStatus.Success),
            ("second", ProgressStatus.Failed),
            ("third", ProgressStatus.Success),
        ])
        {
            // Declared first and filled in the next line, because the work inside has to reach the
            // part it belongs to.
            ProgressOperationWithExecute? part = null;
            part = new(() => test.World.Tweens.Call(1, () =>
            {
                if (end == ProgressStatus.Success) told.Add($"{name} done");
                else part!.SetOperationException(new InvalidOperationException(name));
                part!.SetStatus(end);
                part.CompleteOperation();
            }));
            // Each part takes a second, so the second one ends at about 2. The third may not begin
            // before 4, which leaves a sequence that goes on still waiting at 3.5 and done by 5.5.
            var opensAt = name == "third" ? 4 : 0;
            part.IsCanExecute = () => test.World.Clock.Time >= opensAt;
            sequence.AddProgressOperationObject(part);
        }
        sequence.Execute();
        test.Run(3.5f);
        Assert.Equal(breaks, sequence.IsDone); // the third one may not begin yet
        test.Run(2);
        // Going on, the sequence ends as a success with full progress despite the failed part.
        // Breaking, it stops at one part of three and keeps the error.
        Assert.Equal((expected, progress, status, 1), (string.Join(", ", told), sequence.PercentComplete, sequence.Status, ends));
        Assert.Equal(breaks ? "second" : null, sequence.OperationException?.Message);
    }

    [Fact]
    public void Parallel_work_ends_with_its_last_part_and_lists_hold_lists()
    {
        var (quick, slow) = (new ProgressOperation(), new ProgressOperation());
        var inner = new ProgressOperationParallel();
        var outer = new ProgressOperationSequence();
        foreach (var part in (IProgressOperation[])[quick, new EmptyProgressOperation(), slow]) inner.AddProgressOperationObject(part);
        outer.AddProgressOperationObject(new ProgressOperationParallel()); // has nothing to do
        outer.AddProgressOperationObject(inner);
        outer.Execute();
        Finish(slow);
        // The slow part was finished first and the empty one needs no finishing, so two of three
        // are done. The outer list has already passed its first, empty entry but waits for this
        // one.
        Assert.Equal((2 / 3f, false), (inner.PercentComplete, outer.IsDone));
        Finish(quick);
        Assert.Equal((1, ProgressStatus.Success), (outer.PercentComplete, outer.Status));
    }

    [Fact]
    public async Task A_sequence_passes_a_result_that_is_there_and_waits_for_one_that_is_not()
    {
        var kept = new EmptyProgressOperationT<string>("saddle");
        var sequence = new ProgressOperationSequence();
        ResultProgressOperationWithExecute<string>? fetched = null;
        // Sets a result but does not complete, so the result can be read while the sequence is
        // still waiting. It also shows that the first part's result was there when this one began.
        fetched = new(() => fetched!.SetResult($"{kept.Result} and bridle"));
        sequence.AddProgressOperationObject(kept);
        sequence.AddProgressOperationObject(fetched);
        sequence.Execute();
        Assert.Equal(("saddle", "saddle and bridle", false), (await kept.Task, fetched.Result, sequence.IsDone));
        Finish(fetched);
        Assert.Equal(ProgressStatus.Success, sequence.Status);
    }

    [Fact]
    public async Task Assets_are_made_once_for_all_who_hold_them()
    {
        var made = 0;
        // The number in the text tells how often the asset was made; "saddle 2" would mean that it
        // was not shared.
        var assets = new AddressableAssetProvider(key => key == "saddle" ? $"saddle {++made}" : throw new KeyNotFoundException(key));
        var (first, second) = (assets.LoadAsync<string>("saddle"), assets.Load<string>("saddle"));
        Assert.Equal("saddle 1", await first.Task);
        Assert.Equal(("saddle 1", 1, true), (second.Result, second.ControlId, second.IsDone));
        assets.Release(first);
        Assert.Throws<InvalidOperationException>(() => assets.Release(first));
        // The second holder has not let go, so the asset is still there and is not made anew.
        Assert.Equal("saddle 1", assets.Load<string>("saddle").Result);

        var missing = assets.LoadAsync<string>("moon");
        // A key that cannot be found gives null and a failed status with the error kept; awaiting
        // it does not throw.
        Assert.Null(await missing.Task);
        Assert.Equal((ProgressStatus.Failed, "moon"), (missing.Status, missing.OperationException?.Message));

        var files = new ResourcesAssetProvider(typeof(World).Assembly);
        Assert.Equal((ProgressStatus.Success, ProgressStatus.Failed), (files.Load<byte[]>("canvas.glsl").Status, files.Load<byte[]>("moon").Status));
    }

    private static void Finish(ProgressOperation operation)
    {
        // The status goes first, so that whoever is told of the completion can already read how it
        // ended.
        operation.SetStatus(ProgressStatus.Success);
        operation.CompleteOperation();
    }
}
