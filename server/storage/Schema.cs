/*
 * Holds the SQL scripts that build the SQLite tables, in the order in which they have to run, so a
 * file that has seen one step needs those from index 1 on. Purchases and UserData name these
 * tables and columns inside their own query texts, so a column renamed here shows up only when
 * such a query runs. Rows that belong to a player point to accounts and go with it, though SQLite
 * follows such references only on a connection that has foreign keys switched on.
 */
namespace Corvane.Server;

/// <summary>
/// The shape of the data file. Each step leads from one version to the next, and a file remembers how many it has seen:
/// never change a step that has been released, add another.
/// </summary>
static class Schema
{
    /// <summary>
    /// The tables enforce some rules themselves. A balance below zero fails the statement. A null
    /// in uses passes its check but 0 does not, so a stack that is used up has to be deleted, not
    /// set to 0. The partial index allows one row with uses per player and item, but many whose
    /// uses is null. Standings sorts by value downwards, then by reached: of two players with 500,
    /// reached 10 comes before reached 20. In the second step the update comes after the alter,
    /// since it fills the new column for versions already listed in seasons.
    /// </summary>
    public static IReadOnlyList<string> Steps { get; } =
    [
        """
        create table accounts (
            id text primary key,
            device blob not null unique,
            created integer not null,
            display_name text,
            name_key text unique,
            language text,
            banned integer not null default 0,
            season integer not null default 0,
            energy_since integer not null
        );
        create table user_data (
            player text not null references accounts on delete cascade,
            key text not null,
            value text not null,
            primary key (player, key)
        ) without rowid;
        create table balances (
            player text not null references accounts on delete cascade,
            currency text not null,
            amount integer not null check (amount >= 0),
            primary key (player, currency)
        ) without rowid;
        create table items (
            number integer primary key,
            id text not null unique,
            player text not null references accounts on delete cascade,
            item text not null,
            uses integer check (uses > 0),
            custom_data text,
            granted integer not null,
            annotation text,
            bundle_parent text,
            unit_currency text,
            unit_price integer not null default 0
        );
        create index items_of_player on items (player, item);
        create unique index one_stack_of_a_kind on items (player, item) where uses is not null;
        create table statistics (
            board text not null,
            version integer not null,
            player text not null references accounts on delete cascade,
            value integer not null,
            reached integer not null,
            primary key (player, board, version)
        ) without rowid;
        create index standings on statistics (board, version, value desc, reached, player);
        create table friends (
            player text not null references accounts on delete cascade,
            friend text not null references accounts on delete cascade,
            state text not null,
            since integer not null,
            primary key (player, friend)
        ) without rowid;
        create index friends_of on friends (friend);
        create table daily_rewards (
            player text not null references accounts on delete cascade,
            reward text not null,
            collected integer not null,
            primary key (player, reward)
        ) without rowid;
        create table purchases (
            player text not null references accounts on delete cascade,
            id text not null,
            item text not null,
            bought integer not null,
            recorded integer not null default 0,
            granted text not null,
            primary key (player, id)
        ) without rowid;
        create table answered_calls (
            player text not null references accounts on delete cascade,
            call text not null,
            answer text not null,
            answered integer not null,
            primary key (player, call)
        ) without rowid;
        create table seasons (
            number integer primary key,
            settled integer not null
        );
        """,
        """
        alter table accounts add column check_in text;
        alter table statistics add column paid integer not null default 0;
        update statistics set paid = 1 where version in (select number from seasons);
        """,
    ];
}
