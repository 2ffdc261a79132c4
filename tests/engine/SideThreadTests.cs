/// <summary>
/// Checks that an error on a SideThread comes out of Await once, and that the thread takes further
/// work afterwards and is closed properly.
/// </summary>
public sealed class SideThreadTests
{
    [Fact]
    public void What_goes_wrong_beside_the_main_thread_is_told_there_once_and_work_goes_on()
    {
        var (entered, left, done) = (0, 0, 0);
        using (SideThread first = Open(), second = Open())
        {
            first.Begin(static () => throw new InvalidDataException());
            second.Begin(() => Interlocked.Increment(ref done));
            Assert.Throws<InvalidDataException>(first.Await); // so nobody awaits the second
            foreach (var thread in (SideThread[])[first, second])
            {
                thread.Begin(() => Interlocked.Increment(ref done));
                thread.Await();
            }
        }
        // Two threads opened and closed, and three pieces of work done: one before the error came
        // out and one on each thread after it.
        Assert.Equal((2, 2, 3), (entered, left, done));

        SideThread Open() => new(() => entered++, () => left++);
    }
}
